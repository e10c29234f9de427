import type { ErrorLike } from '@apollo/client';
import { useCallback } from 'react';

import { refreshMovements } from '../../../core/graphql/refreshMovements';
import { reportError } from '../../../core/reporting/errors';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';

const BlendedHomeOverviewQuery = graphql(`
  query BlendedHomeOverview($accountCapitalOptions: AccountCapitalOptions) {
    user {
      id
      accounts {
        id
        accountId
      }
    }
    ...BlendedHomeCapitalOverview_QueryFragment
  }
`);

export const BlendedHomePerformanceQuery = graphql(`
  query BlendedHomePerformance {
    ...BlendedHomePerformance_QueryFragment
  }
`);

const MaintenanceBannerQuery = graphql(`
  query MaintenanceBanner {
    maintenanceBanner {
      id
      config {
        id
        enabled
      }
    }
  }
`);

const report = (error: ErrorLike) => void reportError(error.message, { error });
const overviewVariables = { accountCapitalOptions: { includeUnfundedStrategies: true } };

/** Queries behind the blended home. */
export const useHomeScreen = () => {
  const overview = useQuery(BlendedHomeOverviewQuery, { variables: overviewVariables, onError: report });
  const performance = useQuery(BlendedHomePerformanceQuery, { onError: report });
  const maintenance = useQuery(MaintenanceBannerQuery);

  const { refetch: refetchOverview } = overview;
  const { refetch: refetchPerformance } = performance;
  const { refetch: refetchMaintenance } = maintenance;
  // The screen shows failures itself, so the refresh never rejects.
  const refetchHome = useCallback(
    () => Promise.allSettled([refetchOverview(), refetchPerformance(), refetchMaintenance(), refreshMovements()]),
    [refetchOverview, refetchPerformance, refetchMaintenance],
  );
  return { overview, performance, maintenance, refetchHome };
};
