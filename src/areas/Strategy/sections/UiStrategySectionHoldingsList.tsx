/*
 * Loads the full holdings of the strategy and account in the screen context and hands them to the
 * shared HoldingList. Cached data is drawn at once and refreshed when the network answers; while
 * there is no data, a spinner or an error with a retry stands in for the list.
 */
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import {
  type UiStrategySectionHoldingsListFieldsFragment,
  useStrategyHoldingFullListQuery,
} from '../../../graphql/generated/operations';
import { HoldingList } from '../shared/holdings/HoldingList';
import { QueryError } from '../shared/QueryError';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';
import { TooltipIcon } from './TooltipIcon';

type Section = UiStrategySectionHoldingsListFieldsFragment;

/** All holdings of a strategy. */
export const UiStrategySectionHoldingsList = ({ section }: { section: Section }) => {
  const { title, subtitle, subList, tooltipAction } = section;
  const { strategyKey, accountId } = useStrategyScreenContext();
  const { data, error, refetch } = useStrategyHoldingFullListQuery({
    variables: { strategyKey, accountId },
    fetchPolicy: 'cache-and-network',
  });
  // Data wins over an error, so a failed refresh keeps the cached holdings on screen.
  if (!data && error) return <QueryError title={title} error={error} retry={refetch} />;
  if (!data) return <Spinner height={400} />;
  // A null result becomes an empty object, so the title then ends in "(0)" and the sub-list is
  // left out.
  const { holdings, subHoldings, sortKeys } = data.strategyHoldingFullList ?? {};
  return (
    <HoldingList
      title={`${title ?? ''} (${holdings?.length ?? 0})`}
      subtitle={subtitle}
      holdings={holdings}
      sortKeys={sortKeys}
      subListDetails={subList && subHoldings?.length ? { details: subList, holdings: subHoldings } : undefined}
      infoDisclaimer={<TooltipIcon action={tooltipAction} />}
    />
  );
};
