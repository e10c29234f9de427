import { accountHooks } from '../../../core/accounts/hooks';
import { ENABLE_PENDING_UPCOMING_TRANSACTIONS } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { type RecentActivityFragment, useUserSlimHistoryQuery } from '../../../graphql/generated/operations';
import { useNavToActivity } from '../../Activity/shared/recentActivity/useNavToActivity';
import { AccountFilter } from '../AccountFilter';
import { LongList } from '../LongList';
import { filterActivity } from './filterActivity';

const TransactionListItem = ({ row }: { row: RecentActivityFragment }) => {
  const open = useNavToActivity(row.accountId ?? '', 'transaction-list');
  return <ListItem.Text title={row.header} subtitle={row.subheader} onPress={() => open(row)} />;
};

const keyOf = ({ rowType, rowId }: RecentActivityFragment) => `${rowType} ${rowId}`;

const TransactionListBody = ({ rows }: { rows: readonly RecentActivityFragment[] }) => {
  const isGrouped = useFeatureFlag(ENABLE_PENDING_UPCOMING_TRANSACTIONS, false);
  const selectedId = accountHooks.useSelectedAccountId();
  const shown = selectedId ? rows.filter(({ accountId }) => accountId === selectedId) : rows;
  if (!shown.length) {
    return (
      <TemplateElements.Body>
        <VelorText.BodyOne color="text.secondary">
          {selectedId ? 'You have no history for this account yet.' : 'You have no history yet.'}
        </VelorText.BodyOne>
      </TemplateElements.Body>
    );
  }
  const { pendingTransactions, upcomingTransfers, pastTransactions } = filterActivity(shown);
  const notSettled = [
    { title: 'Pending', data: pendingTransactions },
    { title: 'Upcoming', data: upcomingTransfers },
  ].filter(({ data }) => data.length > 0);
  return (
    <LongList
      sections={
        isGrouped ? [...notSettled, { title: 'Past', data: pastTransactions }] : [{ title: 'Past', data: shown }]
      }
      keyOf={keyOf}
      renderRow={(row) => <TransactionListItem row={row} />}
    />
  );
};

/** Past and planned transactions of one account or all. */
export const TransactionList = () => {
  const { data, loading, refetch } = useUserSlimHistoryQuery({ fetchPolicy: 'cache-and-network' });
  if (!data && !loading) return <ErrorSimplePage retry={refetch} />;
  return (
    <PageContainer name="TransactionHistory" refreshable refresh={async () => refetch()}>
      <Templates.Basic>
        <TemplateElements.Header
          appBarTitle="Transaction History"
          appBarBackRowCTA={data && <AccountFilter withClosed />}
        />
        {data ? <TransactionListBody rows={data.userSlimHistory?.rows ?? []} /> : <Spinner flex={1} />}
      </Templates.Basic>
    </PageContainer>
  );
};
