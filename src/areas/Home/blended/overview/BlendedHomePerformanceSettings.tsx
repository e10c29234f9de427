/*
 * Chooses between the performance line and a large loader box by the presence of the user, not of
 * the periods. A user who has arrived without capital or performance therefore gets a line with
 * undefined periods, and not a loader that would never end.
 */
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { PerformanceLine } from '../../performance/PerformanceLine';
import { PerformanceLoaderBox } from '../../performance/PerformanceLoaderBox';

const PeriodsFragment = graphql(`
  fragment CapitalOverviewPeriodSelector_UserFragment on User {
    userCapital {
      id
      performance {
        periods {
          label
          shortLabel
          periodKey
          percentPerformance
          dollarChangePerformance
        }
      }
    }
  }
`);

/** Change of the total, or a placeholder while the user is loading. */
export const BlendedHomePerformanceSettings = ({ user }: { user?: FragmentType<typeof PeriodsFragment> | null }) => {
  const capital = getFragmentData(PeriodsFragment, user)?.userCapital;
  return user ? <PerformanceLine periods={capital?.performance?.periods} /> : <PerformanceLoaderBox variant="large" />;
};
