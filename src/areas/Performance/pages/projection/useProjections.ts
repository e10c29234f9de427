import { useMemo, useState } from 'react';

import { useVelorFutureChartQuery, type VelorFutureChartQuery } from '../../../../graphql/generated/operations';
import { useUntilAnswered } from './useUntilAnswered';

/** Inputs that replace the defaults of the service. */
export interface ProjectionInputs {
  /** Weekly deposit. */
  M?: number;
  /** Starting balance. */
  P?: number;
  /** The yearly rate. */
  r?: number;
}

type Answer = NonNullable<VelorFutureChartQuery['velorFutureChart']>;

/** Projected value of a portfolio for each year. */
export type Projection = readonly { x: number; y: number }[];

const noPoints: Projection = [];

const pointsOf = (answer?: Answer | null): Projection =>
  answer?.flatMap((point) => (point ? [{ x: point.x ?? 0, y: point.y ?? 0 }] : [])) ?? noPoints;

const areSame = (one: ProjectionInputs, other: ProjectionInputs) =>
  one.M === other.M && one.P === other.P && one.r === other.r;

const areDefaults = ({ M, P, r }: ProjectionInputs) => M === undefined && P === undefined && r === undefined;

export const useProjections = (accountId: string, inputs: ProjectionInputs) => {
  const idealQuery = useVelorFutureChartQuery({
    variables: { accountId, type: 'ideal' },
    fetchPolicy: 'cache-and-network',
  });
  const idealData = idealQuery.data;
  const [sent, setSent] = useState(inputs);
  const currentQuery = useVelorFutureChartQuery({
    variables: { accountId, type: 'current', ...sent },
    fetchPolicy: areDefaults(sent) ? 'cache-and-network' : 'cache-first',
  });
  const { data, previousData, loading } = currentQuery;
  useUntilAnswered(idealQuery);
  useUntilAnswered(currentQuery);
  // A slider moves faster than the service responds, so only one request runs at a time. A reset to the defaults does not
  // wait.
  if (!areSame(sent, inputs) && (!loading || areDefaults(inputs))) setSent(inputs);

  const currentData = data ?? previousData;
  const ideal = useMemo(() => pointsOf(idealData?.velorFutureChart), [idealData]);
  const current = useMemo(() => pointsOf(currentData?.velorFutureChart), [currentData]);
  return { ideal, current };
};
