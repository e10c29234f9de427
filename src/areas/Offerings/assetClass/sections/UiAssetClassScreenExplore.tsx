/*
 * Lists the strategies of the asset class, each as a row that carries the page's button override
 * along to the strategy it opens. The cash rate comes from a separate query, so rows can appear
 * before it is known.
 */
import { numberFormat } from '../../../../core/format/numberFormat';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { useGetCashApyTierForUserQuery } from '../../../../graphql/generated/operations';
import { CASH_STRATEGY } from '../../../Strategy/shared/strategyInfo';
import { StrategyRow } from '../../drawers/StrategyRow';
import { useAssetClassCTAContext } from '../context';
import type { SectionProps } from './types';

export const UiAssetClassScreenExplore = ({ section }: SectionProps<'UiAssetClassScreenExplore'>) => {
  const { actionOverride } = useAssetClassCTAContext();
  // Rows count as loading only while there is no data at all; a background refresh over cached
  // data doesn't bring the loading state back.
  const { data, loading } = useGetCashApyTierForUserQuery({ fetchPolicy: 'cache-and-network' });
  const rate = data?.getCashAPYTierForUser?.interestRate;
  // Only the cash strategy's row receives this text, for example '3.80% APY'. A missing or zero
  // rate gives `undefined`, and so no text.
  const rateText = rate ? `${numberFormat.formatAsPercent(rate, 2, false)} APY` : undefined;
  const content = section.data?.v1;
  if (!content) return null;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={6} />
      <VelorText.SubtitleOne role="heading">Explore Our Strategies</VelorText.SubtitleOne>
      <Spacer.V spacing={2} />
      {content.strategies?.map((strategy) => (
        <StrategyRow
          key={strategy.strategyKey}
          strategy={strategy}
          iconBackgroundColor={content.ui?.iconBackgroundColor}
          loading={loading && !data}
          infoText={strategy.strategyKey === CASH_STRATEGY ? rateText : undefined}
          strategyCtaOverride={actionOverride}
        />
      ))}
      <Spacer.V spacing={2} />
    </VelorPadded>
  );
};
