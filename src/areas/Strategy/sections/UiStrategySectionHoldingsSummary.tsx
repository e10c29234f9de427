/*
 * Shows a limited number of holdings for the strategy and account in the screen context. The limit
 * goes into the query and also sizes the spinner, while the total comes back as a separate count
 * that ends the text of the link.
 */
import { useMemo } from 'react';

import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import {
  type UiStrategySectionHoldingsSummaryFieldsFragment,
  useStrategyHoldingPreviewQuery,
} from '../../../graphql/generated/operations';
import { HoldingList } from '../shared/holdings/HoldingList';
import { QueryError } from '../shared/QueryError';
import { SectionLink } from '../shared/SectionLink';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';
import { TooltipIcon } from './TooltipIcon';

type Section = UiStrategySectionHoldingsSummaryFieldsFragment;

/** First holdings of a strategy, with a link to all of them. */
export const UiStrategySectionHoldingsSummary = ({ section }: { section: Section }) => {
  const { title, subtitle, description, tooltipAction, seeMoreCta } = section;
  const { strategyKey, accountId } = useStrategyScreenContext();
  // With the default of 5 the spinner is 38 + 72 * 5 = 398 high.
  const limit = section.numHoldingsToShow ?? 5;
  const { data, error, refetch } = useStrategyHoldingPreviewQuery({
    variables: { strategyKey, accountId, limit },
    fetchPolicy: 'cache-and-network',
  });
  const { holdings, holdingsCount, sortKey } = data?.strategyHoldingPreview ?? {};
  // Memoized so that the array keeps its identity while the key stays the same; a missing key is
  // passed on as it is. As a hook it has to stay above the early returns.
  const sortKeys = useMemo(() => sortKey && [sortKey], [sortKey]);
  if (!data && error) return <QueryError title={title} error={error} retry={refetch} />;
  // As high as the rows that replace it.
  if (!data) return <Spinner height={38 + 72 * limit} />;
  return (
    <HoldingList
      title={title}
      subtitle={subtitle}
      description={description}
      holdings={holdings}
      sortKeys={sortKeys}
      infoDisclaimer={<TooltipIcon action={tooltipAction} />}
      cta={seeMoreCta && <SectionLink {...seeMoreCta} text={`${seeMoreCta.text ?? ''} (${holdingsCount ?? 0})`} />}
    />
  );
};
