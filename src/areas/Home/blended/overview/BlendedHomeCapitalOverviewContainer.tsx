/*
 * Unwraps the two outer fragments and passes their contents on to BlendedHomeCapitalOverview.
 * Because memo compares props by reference, a parent that renders again with the same two results
 * doesn't cause a render here.
 */
import { memo } from 'react';

import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { BlendedHomeCapitalOverview } from './BlendedHomeCapitalOverview';

/**
 * Selects no field itself. It adds a layer of masking, which countHeldStrategies also has to
 * unwrap before it can reach the user.
 */
export const BlendedHomeCapitalOverviewFragment = graphql(`
  fragment BlendedHomeCapitalOverview_QueryFragment on Query {
    ...CapitalOverviewNative_QueryFragment
  }
`);

export const BlendedHomePerformanceFragment = graphql(`
  fragment BlendedHomePerformance_QueryFragment on Query {
    ...CapitalOverviewPerformance_QueryFragment
  }
`);

interface ContainerProps {
  overviewQuery: FragmentType<typeof BlendedHomeCapitalOverviewFragment>;
  /** Absent while it loads. */
  performanceQuery?: FragmentType<typeof BlendedHomePerformanceFragment>;
}

export const BlendedHomeCapitalOverviewContainer = memo(({ overviewQuery, performanceQuery }: ContainerProps) => (
  <BlendedHomeCapitalOverview
    overviewQuery={getFragmentData(BlendedHomeCapitalOverviewFragment, overviewQuery)}
    performanceQuery={getFragmentData(BlendedHomePerformanceFragment, performanceQuery)}
  />
));
