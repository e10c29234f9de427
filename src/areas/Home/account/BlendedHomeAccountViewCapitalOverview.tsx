import { Spacer } from '../../../design/foundations/layout/Spacer';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { MoneyHeadline } from '../performance/MoneyHeadline';
import { PerformanceLine } from '../performance/PerformanceLine';
import { PerformanceLoaderBox } from '../performance/PerformanceLoaderBox';

const TotalFragment = graphql(`
  fragment AccountViewMoneyHeadline_AccountFragment on CoreAccount {
    accountCapital(options: $accountCapitalOptions) {
      id
      total
    }
  }
`);

const BalanceFragment = graphql(`
  fragment BlendedHomeAccountViewCapitalOverviewBalance_QueryFragment on Query {
    account(accountId: $accountId) {
      id
      ...AccountViewMoneyHeadline_AccountFragment
    }
  }
`);

const PeriodsFragment = graphql(`
  fragment BlendedHomeAccountViewPerformanceSettings_AccountFragment on CoreAccount {
    accountCapital {
      id
      performance {
        periods {
          dollarChangePerformance
          label
          periodKey
          percentPerformance
        }
      }
    }
  }
`);

const PerformanceFragment = graphql(`
  fragment BlendedHomeAccountViewCapitalOverviewPerformance_QueryFragment on Query {
    account(accountId: $accountId) {
      id
      ...BlendedHomeAccountViewPerformanceSettings_AccountFragment
    }
  }
`);

const AccountViewMoneyHeadline = ({ account }: { account?: FragmentType<typeof TotalFragment> | null }) => (
  <MoneyHeadline total={getFragmentData(TotalFragment, account)?.accountCapital?.total} />
);

type PerformanceSettingsProps = { account?: FragmentType<typeof PeriodsFragment> | null };

/** Change of the total, or a placeholder while the account is loading. */
const BlendedHomeAccountViewPerformanceSettings = ({ account }: PerformanceSettingsProps) =>
  account ? (
    <PerformanceLine periods={getFragmentData(PeriodsFragment, account).accountCapital?.performance?.periods} />
  ) : (
    <PerformanceLoaderBox variant="large" />
  );

type CapitalOverviewProps = {
  coreQuery: FragmentType<typeof BalanceFragment>;
  /** Absent while it loads. */
  performanceQuery?: FragmentType<typeof PerformanceFragment>;
};

/** The account's total and its change. */
export const BlendedHomeAccountViewCapitalOverview = ({ coreQuery, performanceQuery }: CapitalOverviewProps) => (
  <>
    <Spacer.V spacing={9} />
    <AccountViewMoneyHeadline account={getFragmentData(BalanceFragment, coreQuery).account} />
    <BlendedHomeAccountViewPerformanceSettings
      account={getFragmentData(PerformanceFragment, performanceQuery)?.account}
    />
  </>
);
