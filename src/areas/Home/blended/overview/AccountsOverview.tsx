/*
 * Shows the investor's accounts in one of two forms: a lone account gets its activity and
 * strategies right here, otherwise there is a list with one row for each account. Accounts and
 * performances come from two fragments on the same user and are joined by accountId. The rows can
 * therefore appear before the performances do.
 */
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { List } from '../../../../design/widgets/list/List';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { Defined } from '../../../../utils/filters';
import { lazyComponent } from '../../../../utils/lazyComponent';
import { loadViews } from '../../account/loadViews';
import { AccountBalancePerformanceColumn } from './AccountBalancePerformanceColumn';
import { AccountRowContainer } from './AccountRowContainer';
import { useFundedPerGroup } from './fundedPerGroup';
import { OpenAccountButton } from './OpenAccountButton';
import { SingleAccountPlaceholder } from './SingleAccountPlaceholder';

/**
 * Exported because countHeldStrategies unwraps the same data with it.
 */
export const AccountsFragment = graphql(`
  fragment AccountOverviewNative_UserFragment on User {
    id
    accounts {
      id
      ...AccountBalanceNative_CoreAccountFragment
      accountId
      accountLabel
      accountType
      # The home screen does not show the strategies.
      # The account pages do, and find them in the cache
      # when they are selected here. The service computes them
      # in any case.
      ...BlendedHomeAccountViewAssetsListCapital_CoreAccountFragment
      ...BlendedHomeAccountViewStrategyGroupingListCapital_CoreAccountFragment
    }
  }
`);

const PerformanceFragment = graphql(`
  fragment AccountOverviewPerformance_UserFragment on User {
    id
    accounts {
      id
      ...AccountPerformance_AccountFragment
      accountId
    }
  }
`);

/**
 * The view's code is loaded on demand. Until it is there, the placeholder is drawn with the same
 * props, which is why fundedPerGroup is worked out here and not inside the loaded view.
 */
const SingleAccount = lazyComponent(loadViews, 'SingleAccount', (props) => <SingleAccountPlaceholder {...props} />);

/**
 * Below this number the list ends with the button for opening another account: two accounts show
 * it, three don't. Without accounts the button is the only row.
 */
const maxAccounts = 3;

interface AccountsOverviewProps {
  userOverview: FragmentType<typeof AccountsFragment>;
  performanceOverview?: FragmentType<typeof PerformanceFragment> | null;
}

export const AccountsOverview = ({ userOverview, performanceOverview }: AccountsOverviewProps) => {
  // Null entries go before the accounts are counted, so a null beside one real account still leads
  // to the single-account form.
  const accounts = getFragmentData(AccountsFragment, userOverview).accounts?.filter(Defined) ?? [];
  // Null entries stay in this list, hence the optional access in the search below. Before the
  // performance arrives the list is empty, the search finds nothing and each row gets undefined as
  // its performance.
  const performances = getFragmentData(PerformanceFragment, performanceOverview)?.accounts ?? [];
  const [first, second] = accounts;
  // Called for its value in the single-account form, but placed before the early return because a
  // hook can't be conditional. With no accounts, first is undefined, which the hook accepts.
  const fundedPerGroup = useFundedPerGroup(first);
  // The id is required here because SingleAccount uses it as a query variable. A lone account
  // without one falls through to the list.
  if (first?.accountId && !second) {
    return <SingleAccount accountId={first.accountId} fundedPerGroup={fundedPerGroup} />;
  }
  return (
    <List>
      {accounts.map((account) => (
        <AccountRowContainer
          key={account.id}
          accountId={account.accountId ?? ''}
          accountLabel={account.accountLabel ?? ''}
        >
          <VelorText.BodyOne style={{ flexShrink: 1 }}>{account.accountLabel}</VelorText.BodyOne>
          <Row>
            <AccountBalancePerformanceColumn
              account={account}
              accountPerformance={performances.find((entry) => entry?.accountId === account.accountId)}
              accountId={account.accountId ?? ''}
            />
            <Spacer.H spacing={2} />
            <VelorIcon.ChevronRight width={16} height={16} />
          </Row>
        </AccountRowContainer>
      ))}
      {accounts.length < maxAccounts && <OpenAccountButton />}
    </List>
  );
};
