import { useMemo } from 'react';

import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import {
  type UiHoldingScreenOtherStrategyHoldingsFieldsFragment,
  useStrategyHoldingPreviewQuery,
} from '../../../../graphql/generated/operations';
import { HoldingList } from '../../../Strategy/shared/holdings/HoldingList';
import { QueryError } from '../../../Strategy/shared/QueryError';
import { SectionLink } from '../../../Strategy/shared/SectionLink';
import { useHoldingScreenContext } from '../HoldingScreenContext';

type Section = UiHoldingScreenOtherStrategyHoldingsFieldsFragment;

const LIMIT = 5;

/** Other holdings of the strategy. */
export const UiHoldingScreenOtherStrategyHoldings = ({ section }: { section: Section }) => {
  const { title, subtitle, seeMoreCta } = section;
  const { holdingInfoId, accountId } = useHoldingScreenContext();
  const { data, error, refetch } = useStrategyHoldingPreviewQuery({
    variables: {
      strategyKey: section.strategyKey ?? '',
      accountId,
      limit: LIMIT,
      excludedHoldings: [holdingInfoId],
    },
    fetchPolicy: 'cache-and-network',
  });
  const { holdings, holdingsCount, sortKey } = data?.strategyHoldingPreview ?? {};
  const sortKeys = useMemo(() => sortKey && [sortKey], [sortKey]);
  if (!data && error) return <QueryError title={title} error={error} retry={refetch} />;
  if (!data) return <Spinner height={200} />;
  return (
    <HoldingList
      title={title}
      subtitle={subtitle}
      holdings={holdings}
      sortKeys={sortKeys}
      cta={seeMoreCta && <SectionLink {...seeMoreCta} text={`${seeMoreCta.text ?? ''} (${holdingsCount ?? 0})`} />}
    />
  );
};
