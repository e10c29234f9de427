import type { Context } from '../context.ts';
import { toDestinations } from '../destinations.ts';
import { pictureOf } from '../ui.ts';
import { iso } from '../world/records.ts';
import type { RecurringTransfer } from '../world/types.ts';
import { dollars, frequencyOf, longDate, placeName } from '../world/wording.ts';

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
export const listedRecurring = ({ world }: Context, transfer: RecurringTransfer) => {
  const { id, accountId, amount, levelfill, status } = transfer;
  const bankLabel = placeName(world, accountId, transfer.bankId);
  const next = status === 'paused' ? 'Paused' : longDate(transfer.nextRun);
  return {
    ...commonFields(transfer),
    recurringTransferId: id,
    createdAt: iso(transfer.created),
    isUpcoming: status === 'active',
    bank: { label: bankLabel },
    uiSummary: levelfill ? `What is above ${dollars(levelfill.max)}` : `${dollars(amount)} · ${frequencyOf(transfer)}`,
    uiDetails: [
      { label: 'Next Run', value: next },
      { label: 'Amount', value: levelfill ? `Above ${dollars(levelfill.max)}` : dollars(amount) },
      { label: 'Frequency', value: frequencyOf(transfer) },
      { label: 'From', value: bankLabel },
      { label: 'To', value: transfer.parts.map(({ strategy }) => placeName(world, accountId, strategy)).join(', ') },
    ],
    image: { assetUri: pictureOf.glyph('repeat') },
  };
};
