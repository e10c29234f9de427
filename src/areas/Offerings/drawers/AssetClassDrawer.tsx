/*
 * Explains an asset class in a drawer: a text, the strategies in that class and a list of foldable
 * entries, each part left out when its data is missing. `useStrategies` merges three queries into
 * the class and its rows. Each `Row` either marks the strategy the drawer was opened from or
 * offers a button that opens another one and closes the drawer.
 */
import type { ComponentProps } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import type { ServerImage } from '../../../design/server/SduiImage';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { useAssetTypesQuery, useStrategyInfoForAssetClassDrawerQuery } from '../../../graphql/generated/operations';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import {
  CASH_STRATEGY,
  CASH_STRATEGY_DISPLAY_NAME,
  useStrategyInfoSlimByKey,
} from '../../Strategy/shared/strategyInfo';
import { ExplainingDrawer } from './ExplainingDrawer';
import { FoldableEntry } from './FoldableEntry';
import { strategiesOfAssetClass } from './strategiesOfAssetClass';
import { StrategyRow, usePushStrategy } from './StrategyRow';

type Explanations = {
  title?: string | null;
  /**
   * Each item becomes one foldable entry: `title` is its visible line and `subtitle` the text
   * inside.
   */
  items?: { image?: ServerImage | null; title?: string | null; subtitle?: string | null }[] | null;
};

type AssetClassDrawerProps = DrawerControls & {
  title?: string | null;
  content?: string | null;
  assetType?: string | null;
  /**
   * The strategy the drawer is about. Its row is labelled 'This Strategy' and gets no 'View'
   * button.
   */
  strategyKey?: string | null;
  strategyListTitle?: string | null;
  sortStrategies?: 'asc' | 'desc' | null;
  list?: Explanations | null;
  /**
   * Only an explicit `true` removes the button; null and undefined keep it.
   */
  disableDismissCta?: boolean | null;
};

/**
 * Returns usable values while the queries are still loading: the strategy infos default to an
 * empty list and `assetClass` is undefined until its key is found.
 */
const useStrategies = (choice: Pick<AssetClassDrawerProps, 'assetType' | 'strategyKey' | 'sortStrategies'>) => {
  const infos = useStrategyInfoForAssetClassDrawerQuery().data?.strategyInfos ?? [];
  // Cash is looked up separately and handed to `strategiesOfAssetClass` as a row of its own,
  // beside the queried infos.
  const cash = useStrategyInfoSlimByKey(CASH_STRATEGY);
  // The constant name covers a cash name that is missing or empty, so the row has a label in any
  // case.
  const cashRow = { ...cash, displayName: cash.displayName || CASH_STRATEGY_DISPLAY_NAME, subtitle: null };
  // The type argument keeps just the fields that both the infos and the cash row have, so later
  // code can't read one that either kind lacks.
  const strategies = strategiesOfAssetClass<
    Pick<(typeof infos)[number], keyof typeof cashRow & keyof (typeof infos)[number]>
  >(infos, cashRow, choice);
  const assetClass = useAssetTypesQuery().data?.assetTypes?.find(
    ({ assetTypeKey }) => assetTypeKey === choice.assetType,
  );
  return { assetClass, strategies };
};

type RowProps = {
  strategy: ComponentProps<typeof StrategyRow>['strategy'];
  iconBackgroundColor: ComponentProps<typeof StrategyRow>['iconBackgroundColor'];
  isOwn: boolean;
  /**
   * Dismisses the drawer. It is also given to the row as `onPressAdditional`, besides being called
   * by the 'View' button.
   */
  onLeave: () => void;
};

/**
 * `rowCta` and `button` exclude each other: for the own strategy the button is `false`, for the
 * others the label is.
 */
const Row = ({ strategy, iconBackgroundColor, isOwn, onLeave }: RowProps) => {
  const pushStrategy = usePushStrategy();
  // Opens the strategy and then closes the drawer, so the drawer doesn't stay up over the new
  // page.
  const view = () => {
    pushStrategy(strategy.strategyKey);
    onLeave();
  };
  return (
    <StrategyRow
      strategy={strategy}
      iconBackgroundColor={iconBackgroundColor}
      onPressAdditional={onLeave}
      rowCta={isOwn && <VelorText.BodyTwo color="text.secondary">This Strategy</VelorText.BodyTwo>}
      button={!isOwn && <Buttons.Pill text="View" accessibilityLabel={`View ${strategy.displayName}`} onPress={view} />}
    />
  );
};

/** Asset class of a strategy, with the other strategies in it. */
export const AssetClassDrawer = ({
  title,
  content,
  assetType,
  strategyKey,
  strategyListTitle,
  sortStrategies,
  list,
  disableDismissCta,
  show,
  onDismiss,
}: AssetClassDrawerProps) => {
  const { assetClass, strategies } = useStrategies({ assetType, strategyKey, sortStrategies });
  // Rows need this colour, so none are drawn until the asset class is found and has one. The text
  // and the foldable entries don't wait for it.
  const iconBackgroundColor = assetClass?.ui?.iconBackgroundColor;
  return (
    <ExplainingDrawer show={show} onDismiss={onDismiss} title={title} hasButton={disableDismissCta !== true}>
      {content ? (
        <>
          <Spacer.V spacing={2} />
          <VelorText.BodyTwo color="text.secondary">{content}</VelorText.BodyTwo>
          <Spacer.V spacing={8} />
        </>
      ) : null}
      {assetClass && strategies.length > 0 && (
        <>
          <VelorText.SubtitleTwo role="heading">{strategyListTitle}</VelorText.SubtitleTwo>
          <Spacer.V spacing={2} />
        </>
      )}
      {iconBackgroundColor &&
        strategies.map((strategy) => (
          <Row
            key={strategy.strategyKey}
            strategy={strategy}
            iconBackgroundColor={iconBackgroundColor}
            isOwn={strategy.strategyKey === strategyKey}
            onLeave={onDismiss}
          />
        ))}
      {list?.title ? (
        <>
          <Spacer.V spacing={8} />
          <VelorText.SubtitleOne role="heading">{list.title}</VelorText.SubtitleOne>
          <Spacer.V spacing={4} />
        </>
      ) : null}
      {list?.items?.map(({ image, title: question, subtitle }, index) => (
        <FoldableEntry key={index} title={question} image={image} isFirst={index === 0} spacing={1}>
          {subtitle}
        </FoldableEntry>
      ))}
    </ExplainingDrawer>
  );
};
