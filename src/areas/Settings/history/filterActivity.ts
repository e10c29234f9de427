import type { RecentActivityFragment } from '../../../graphql/generated/operations';

type Row = Pick<RecentActivityFragment, 'tag'>;

/** Splits transactions into upcoming, pending and past ones. */
export const filterActivity = <Activity extends Row>(rows: readonly Activity[]) => {
  const marked = (...marks: unknown[]) => rows.filter(({ tag }) => marks.includes(tag?.text));
  return {
    upcomingTransfers: marked('Upcoming'),
    pendingTransactions: marked('Pending'),
    pastTransactions: rows.filter(({ tag }) => tag?.text !== 'Upcoming' && tag?.text !== 'Pending'),
  };
};
