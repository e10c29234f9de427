import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type {
  StrategySummaryFieldsFragment,
  UiContentPortfolioRecapSectionStrategySummariesFieldsFragment,
} from '../../../../graphql/generated/operations';
import { StrategyRow } from './StrategyRow';

type StrategySummariesProps = { strategySummaries?: readonly StrategySummaryFieldsFragment[] | null };

/** Recap of each of the investor's strategies. */
export const StrategySummaries = ({ strategySummaries }: StrategySummariesProps) =>
  strategySummaries?.map(({ strategy, body, ...summary }, index) => (
    <StrategyRow
      {...summary}
      key={strategy?.displayName}
      strategyKey={strategy?.strategyKey ?? ''}
      displayName={strategy?.displayName}
      richText={body?.richText}
      showBreaklineAfter={index < strategySummaries.length - 1}
    />
  ));

type Section = UiContentPortfolioRecapSectionStrategySummariesFieldsFragment;

export const StrategySummariesSection = ({ section: { title, strategySummaries } }: { section: Section }) =>
  strategySummaries?.length ? (
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.Heading3>{title}</VelorText.Heading3>
      <Spacer.V spacing={4} />
      <Divider />
      <StrategySummaries strategySummaries={strategySummaries} />
    </VelorPadded>
  ) : null;
