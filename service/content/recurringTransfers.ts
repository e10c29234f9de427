import type { Context } from '../context.ts';
import { toDestinations } from '../destinations.ts';
import { pictureOf } from '../ui.ts';
import { iso } from '../world/records.ts';
import type { RecurringTransfer } from '../world/types.ts';
import { cashName, dollars, frequencyOf, longDate, placeName } from '../world/wording.ts';

const commonFields = ({ id, accountId, amount, levelfill, schedule, nextRun }: RecurringTransfer) => ({
  id,
  accountId,
  amount,
  amountType: levelfill ? 'levelfill' : null,
  amountProperties: levelfill ? { id: `${id}:amount`, ...levelfill } : null,
  style: schedule.style,
  days: schedule.style === 'days' ? schedule.days : [],
  intervalPeriod: schedule.style === 'interval' ? 'week' : null,
  nextRun: iso(nextRun),
});

/** As an account holds it. */
export const coreRecurring = (transfer: RecurringTransfer) => ({
  ...commonFields(transfer),
  dayOfWeek: transfer.schedule.style === 'interval' ? transfer.schedule.dayOfWeek : null,
  intervalCount: transfer.schedule.style === 'interval' ? transfer.schedule.intervalCount : null,
  frequencyLabel: frequencyOf(transfer),
  destinations: toDestinations(transfer.id, transfer.parts),
  status: transfer.status,
});

/** As the list of automatic deposits shows it. */
export const listedRecurring = ({ world, investor }: Context, transfer: RecurringTransfer) => {
  const { id, accountId, amount, levelfill, status, parts } = transfer;
  const bankLabel = placeName(world, accountId, transfer.bankId);
  const isPaused = status === 'paused';
  const summary = [
    levelfill ? `Above ${dollars(levelfill.max)}` : dollars(amount),
    frequencyOf(transfer),
    ...(isPaused ? ['Paused'] : []),
  ];
  const amountDetail = levelfill
    ? {
        label: 'Ideal Bank Balance',
        value: dollars(levelfill.max),
        extraInfo: {
          header: 'Your ideal balance',
          body: `What your bank holds above it goes to your ${cashName(investor)}.`,
        },
      }
    : { label: 'Amount', value: dollars(amount) };
  return {
    ...commonFields(transfer),
    recurringTransferId: id,
    createdAt: iso(transfer.created),
    // The account keeps the date for when it goes on.
    nextRun: isPaused ? null : iso(transfer.nextRun),
    isUpcoming: !isPaused,
    bank: { label: bankLabel },
    uiSummary: summary.join(' · '),
    uiDetails: [
      {
        label: 'Next Run',
        value: isPaused ? 'Paused' : longDate(transfer.nextRun),
        format: { color: 'textPrimary', fontWeight: 'bold' },
      },
      amountDetail,
      { label: 'Frequency', value: frequencyOf(transfer) },
      { label: 'From', value: bankLabel },
      { label: 'To', value: parts.map(({ strategy }) => placeName(world, accountId, strategy)).join(', ') },
    ],
    image: { assetUri: pictureOf.glyph('repeat') },
  };
};
