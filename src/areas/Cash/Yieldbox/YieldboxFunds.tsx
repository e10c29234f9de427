/*
 * Shows the section about the funds: a heading, a looping carousel of cards and an optional
 * footer. A press on a card stores its index, and that index opens the matching drawer, which is
 * rendered beside the carousel. The button for the tax explanation appears only if the parent
 * passes a handler for it.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useFendoEnabled } from '../../../design/foundations/theme/colors';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Button } from '../../../design/widgets/buttons/Button';
import { ButtonLabel } from '../../../design/widgets/buttons/ButtonParts';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Carousel } from '../../../design/widgets/carousel/Carousel';
import type { DocumentType } from '../../../graphql/generated/typed';
import { MoreInfoDrawer } from '../shared/moreInfo/YieldboxDrawer';
import type { YieldboxScreen_Query } from '../shared/preload/YieldboxScreen_Query';
import { YieldboxFundComparisonCard } from './YieldboxFundComparisonCard';

type Performance = NonNullable<DocumentType<typeof YieldboxScreen_Query>['yieldboxPerformance']>;
type Section = NonNullable<Performance['fundsSection']>;

const EXPLAIN = 'How Tax Optimization Works';

/**
 * The colour is read before the theme check, though only the first button uses it, so that no hook
 * sits inside a branch.
 */
const ExplainButton = ({ onPress }: { onPress: () => void }) => {
  const color = useColor('text.hyperlink');
  return useFendoEnabled() ? (
    <Button variant="quaternary" accessibilityLabel={EXPLAIN} onPress={onPress}>
      <ButtonLabel style={{ color }}>{EXPLAIN}</ButtonLabel>
    </Button>
  ) : (
    <Buttons.Alternate text={EXPLAIN} color="accent.core" borderColor="transparent" onPress={onPress} />
  );
};

const CARD = 0.8;

/** Funds that Yieldbox chooses from, with the one in use first. */
const FundCards = ({ funds }: { funds: NonNullable<Section['funds']> }) => {
  const { width } = useWindowDimensions();
  // Index of the fund whose explanation is open, or undefined. One value for all cards means that
  // at most one of these drawers is shown.
  const [explained, setExplained] = useState<number>();
  // Without an active fund, findIndex gives -1, which is raised to 0 so that the carousel starts
  // at the first card. If the third fund is active, it starts at 2.
  const firstItem = Math.max(
    funds.findIndex(({ active }) => active),
    0,
  );
  // Cards and drawers are matched by position in funds, so both must use the same unfiltered
  // array. If only funds 0 and 2 have explanations, a press on card 2 still finds the drawer with
  // index 2. A card without an explanation gets no handler. The card's active flag follows the
  // spread, so that a null from the service becomes false.
  return (
    <>
      <Carousel
        data={funds}
        showPagination
        overwriteWidth={width}
        scaleFactor={CARD}
        carouselProps={{ loop: true, firstItem }}
        renderCard={({ item, index }) => (
          <YieldboxFundComparisonCard
            key={index}
            {...item}
            active={item.active ?? false}
            onOpen={item.moreInfo ? () => setExplained(index) : undefined}
          />
        )}
      />
      {/* Outside the cards: the carousel renders several copies of each card. */}
      {funds.map(
        ({ moreInfo }, index) =>
          moreInfo && (
            <MoreInfoDrawer
              key={index}
              drawerInfo={moreInfo}
              show={explained === index}
              onDismiss={() => setExplained(undefined)}
            />
          ),
      )}
    </>
  );
};

type YieldboxFundsProps = {
  section: Section;
  /** Undefined in accounts that pay no taxes now. */
  onExplainTaxes?: () => void;
};

export const YieldboxFunds = ({ section, onExplainTaxes }: YieldboxFundsProps) => {
  // An empty or missing list mounts no carousel, so FundCards can count on at least one fund. The
  // footer goes together with its spacing.
  const { title, description, funds, footer } = section;
  return (
    <>
      <VelorPadded horizontalOnly useFlex={false}>
        <VelorText.Heading2 centered>{title}</VelorText.Heading2>
        <Spacer.V spacing={1.5} />
        <VelorText.BodyTwo centered color="text.secondary">
          {description}
        </VelorText.BodyTwo>
        <Spacer.V spacing={2} />
        {onExplainTaxes && <ExplainButton onPress={onExplainTaxes} />}
      </VelorPadded>
      <Spacer.V spacing={4} />
      {funds?.length ? <FundCards funds={funds} /> : null}
      {footer ? (
        <VelorPadded horizontalOnly useFlex={false}>
          <Spacer.V spacing={4} />
          <VelorText.Caption centered color="text.secondary">
            {footer}
          </VelorText.Caption>
        </VelorPadded>
      ) : null}
    </>
  );
};
