// Schedule and execution of recurring transfers.
import { findAccount, ownerOf, permissionsOf } from './accounts.ts';
import { calendarDay, closeFrom } from './calendar.ts';
import { contributionLimit, isIra } from './contributions.ts';
import { cents, yearOf } from './portfolio.ts';
import { firstRun, nextRunAfter, type Schedule } from './schedules.ts';
import { newMovement, splitAmount, startMovement } from './settlement.ts';
import type { Account, Bank, Moment, Movement, RecurringTransfer, World } from './types.ts';

/** Money moves only on trading days. Runs planned for other days wait for the next close. */
const runTime = (planned: Moment) => closeFrom(calendarDay(planned));

type Planned = Pick<RecurringTransfer, 'accountId' | 'amount' | 'schedule' | 'planned'>;

/** Year whose IRA limit this run would exceed. */
const fullYear = (world: World, { accountId, amount }: Planned, time: Moment) => {
  const account = findAccount(world, accountId);
  const investor = ownerOf(world, accountId);
  const year = yearOf(time);
  if (!account || !investor || !isIra(account)) return undefined;
  return amount > contributionLimit(world, investor, year).remainingContribution ? year : undefined;
};

/** Transfers pause while their account accepts no deposits. Nobody can predict the end of that. */
export const isSuspended = (world: World, { accountId }: Pick<RecurringTransfer, 'accountId'>) => {
  const account = findAccount(world, accountId);
  return account !== undefined && !permissionsOf(world, account).canDeposit;
};

/**
 * Next run of a transfer, assuming its account accepts deposits. Runs above an IRA's limit are skipped until the next
 * year.
 */
export const nextRunOf = (world: World, transfer: Planned) => {
  let { planned } = transfer;
  const restsIn = fullYear(world, transfer, runTime(planned));
  while (restsIn === yearOf(runTime(planned))) planned = nextRunAfter(planned, transfer.schedule);
  return { planned, time: runTime(planned), restsIn };
};

/** Whether the bank link must be renewed before money can move. */
export const hasBrokenLink = ({ banks }: World, { bankId }: Pick<RecurringTransfer, 'bankId'>) =>
  banks.some(({ id, linkStatus }) => id === bankId && linkStatus === 'authInvalid');

/** First run of a new transfer. It replaces the former one, so it skips today if one of the same kind has run today. */
export const firstPlanned = (
  world: World,
  { accountId }: Pick<Account, 'accountId'>,
  schedule: Schedule,
  isLevelfill = false,
): Moment => {
  const today = calendarDay(world.now);
  const ofItsKind = world.recurring.filter(
    (transfer) => transfer.accountId === accountId && Boolean(transfer.levelfill) === isLevelfill,
  );
  const hasRun = world.movements.some(
    ({ recurringId, created }) => calendarDay(created) === today && ofItsKind.some(({ id }) => id === recurringId),
  );
  return (hasRun ? nextRunAfter : firstRun)(world.now, schedule);
};

/** Skips the next run, and any other that would happen at the same close. */
export const skipNextRun = (world: World, transfer: RecurringTransfer) => {
  const skipped = nextRunOf(world, transfer);
  transfer.planned = skipped.planned;
  while (runTime(transfer.planned) <= skipped.time) {
    transfer.planned = nextRunAfter(transfer.planned, transfer.schedule);
  }
};

/** Limits for a single Levelfill transfer. */
export const levelfillLimits = { min: 100, max: 100_000 };

/** Amount that the transfer would move now. */
export const amountOf = ({ amount, levelfill }: RecurringTransfer, bank?: Bank) => {
  if (!levelfill) return amount;
  // The balance is unknown while the link is broken.
  if (bank?.linkStatus !== 'linked') return 0;
  const above = cents(bank.balance - levelfill.max);
  return above < levelfillLimits.min ? 0 : Math.min(above, levelfillLimits.max);
};

/** Moves the fixed amount, or whatever the bank holds above the level. */
const runTransfer = (world: World, transfer: RecurringTransfer): Movement | undefined => {
  const { accountId } = transfer;
  const bank = world.banks.find(({ id }) => id === transfer.bankId);
  const account = findAccount(world, accountId);
  if (!bank || !account || isSuspended(world, transfer)) return undefined;

  const amount = amountOf(transfer, bank);
  if (amount <= 0 || fullYear(world, { ...transfer, amount }, world.now)) return undefined;
  const order = {
    accountId,
    kind: 'deposit',
    from: bank.id,
    to: 'strategies',
    amount,
    parts: splitAmount(amount, transfer.parts),
    contributionYear: isIra(account) ? yearOf(world.now) : undefined,
    recurringId: transfer.id,
  } as const;
  if (bank.linkStatus === 'linked') return startMovement(world, order);
  const unsent: Movement = { ...newMovement(world, order), status: 'Issue', neverLeftBank: true, done: world.now };
  world.movements.push(unsent);
  return unsent;
};

/**
 * Paused transfers skip their runs. Two runs can fall on the same close if both were planned for days without trading.
 */
export const runRecurring = (world: World) =>
  world.recurring.flatMap((transfer) => {
    const moved: Movement[] = [];
    while (transfer.status !== 'canceled' && runTime(transfer.planned) <= world.now) {
      transfer.planned = nextRunAfter(transfer.planned, transfer.schedule);
      const movement = transfer.status === 'active' && runTransfer(world, transfer);
      if (movement) moved.push(movement);
    }
    return moved;
  });
