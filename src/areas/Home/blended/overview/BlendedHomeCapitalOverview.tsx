/*
 * Stacks the investor's total, its change and the accounts, and hands each child the user as the
 * fragment which that child declares. Two results feed it: the overview is required, while the
 * performance may follow later. The component itself looks only at whether there is a user.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { AccountsOverview } from './AccountsOverview';
import { BlendedHomePerformanceSettings } from './BlendedHomePerformanceSettings';
import { UserBalance } from './UserBalance';

export const CapitalOverviewFragment = graphql(`
  fragment CapitalOverviewNative_QueryFragment on Query {
    user {
      id
      ...UserBalance_UserFragment
      ...AccountOverviewNative_UserFragment
    }
  }
`);

const PerformanceFragment = graphql(`
  fragment CapitalOverviewPerformance_QueryFragment on Query {
    user {
      id
      ...AccountOverviewPerformance_UserFragment
      ...CapitalOverviewPeriodSelector_UserFragment
    }
  }
`);

interface CapitalOverviewProps {
  overviewQuery: FragmentType<typeof CapitalOverviewFragment>;
  performanceQuery?: FragmentType<typeof PerformanceFragment> | null;
}

/** The investor's total, its change and the accounts that it consists of. */
export const BlendedHomeCapitalOverview = ({ overviewQuery, performanceQuery }: CapitalOverviewProps) => {
  const { user } = getFragmentData(CapitalOverviewFragment, overviewQuery);
  // Null or undefined until the performance arrives. The settings then draw a placeholder and the
  // accounts appear without their change, so neither total nor account rows wait for the second
  // result.
  const performanceUser = getFragmentData(PerformanceFragment, performanceQuery)?.user;
  // A result without a user draws nothing, not even the spacing.
  if (!user) return null;
  return (
    <>
      <Spacer.V spacing={5} />
      <UserBalance user={user} />
      <BlendedHomePerformanceSettings user={performanceUser} />
      <Spacer.V spacing={3} />
      <AccountsOverview userOverview={user} performanceOverview={performanceUser} />
    </>
  );
};
