import type { DayOfWeek, RecurringAmountType, RecurringTransferStyle } from '../../src/graphql/generated/schema.ts';
import type { Area } from '../area.ts';
import { levelfillFlow } from '../content/levelfill.ts';
import { coreRecurring, listedRecurring } from '../content/recurringTransfers.ts';
import { type Context, found, ownAccount, ownAmong } from '../context.ts';
import { type DestinationInput, toParts } from '../destinations.ts';
import { image, pictureOf } from '../ui.ts';
import { findAccount } from '../world/accounts.ts';
import { limitsOf } from '../world/contributions.ts';
import { Refusal } from '../world/refusal.ts';
import { newId, nextRunAfter, shareOut } from '../world/settlement.ts';
import type { Account, Bank, RecurringTransfer } from '../world/types.ts';
import { dollars, frequencyOf, longDate, recurringTextsOf } from '../world/wording.ts';
import { ownBank } from './banks.ts';
import { type DepositInput, isFirstFunding } from './movements.ts';
import { coreAccount } from './portfolio.ts';

const isListed = ({ status }: RecurringTransfer) => status !== 'canceled';

const ownTransfers = (context: Context) => ownAmong(context, context.world.recurring).filter(isListed);

const ownTransfer = (context: Context, id: string) =>
  found(
    ownTransfers(context).find((transfer) => transfer.id === id),
    'recurring transfer',
  );

interface Schedule {
  style: RecurringTransferStyle;
  intervalCount?: number;
  dayOfWeek?: DayOfWeek;
  days?: number[];
}

const readSchedule = ({ style, intervalCount, dayOfWeek, days }: Schedule): RecurringTransfer['schedule'] => {
  if (style === 'days' && days?.length && days.every((day) => day >= 1 && day <= 31)) return { style, days };
  if (style === 'interval' && dayOfWeek) return { style, intervalCount: intervalCount ?? 1, dayOfWeek };
  throw new Refusal('Please choose when the transfer runs.');
};

interface NewTransfer {
  account: Account;
  bank: Bank;
  amount: number;
  destinations: DestinationInput[];
  schedule: Schedule;
  levelfill?: RecurringTransfer['levelfill'];
  replaced?: RecurringTransfer;
}

const create = ({ world, ...context }: Context, order: NewTransfer) => {
  const { account, bank, amount, destinations, levelfill, replaced } = order;
  const { minimumRecurringDeposit, maximumDeposit, maximumRecurringDeposits } = limitsOf(world, context.investor!);
  const schedule = readSchedule(order.schedule);
  if (bank.accountId !== account.accountId) throw new Refusal('That bank is not linked to this account.');
  if (!levelfill && (amount < minimumRecurringDeposit || amount > maximumDeposit)) {
    throw new Refusal(`A recurring deposit starts at ${dollars(minimumRecurringDeposit)}.`);
  }
  const others = world.recurring.filter(
    (entry) =>
      isListed(entry) && entry !== replaced && entry.accountId === account.accountId && !entry.levelfill === !levelfill,
  );
  if (others.length >= maximumRecurringDeposits) throw new Refusal('This account has a recurring deposit already.');

  const transfer: RecurringTransfer = {
    id: newId('rec'),
    accountId: account.accountId,
    bankId: bank.id,
    amount,
    levelfill,
    parts: toParts(destinations),
    schedule,
    nextRun: nextRunAfter(world.now, schedule),
    status: 'active',
    created: world.now,
  };
  if (replaced) replaced.status = 'canceled';
  world.recurring.push(transfer);
  return transfer;
};

const summary = ({ world }: Context, transfer: RecurringTransfer) => ({
  id: transfer.id,
  accountId: transfer.accountId,
  accountLabel: findAccount(world, transfer.accountId)?.label,
  amount: transfer.amount,
  cancellable: true,
  cancelType: 'recurring',
  shortTitle: 'Recurring deposit',
  ...recurringTextsOf(transfer),
});

interface RecurringDepositArguments {
  accountId: string;
  externalDeposit: DepositInput;
  recurringDeposit: Schedule & { amountProperties?: { min: number; max: number }; amountType?: RecurringAmountType };
  transferToReplace?: string;
}

interface UpdateArguments {
  input: { recurringTransferId: string; status?: string; nextRun?: string };
  action?: 'skipNextTransfer';
}

export const recurring: Area = {
  resolvers: {
    Query: {
      recurringTransfer: (_: unknown, __: unknown, context: Context) => ({
        success: true,
        recurring: ownTransfers(context).map((transfer) => listedRecurring(context, transfer)),
      }),
      upcomingTransferInfo: (_: unknown, { input }: { input: { recurringTransferId: string } }, context: Context) => {
        const transfer = ownTransfer(context, input.recurringTransferId);
        return {
          isUpcoming: transfer.status === 'active',
          details: {
            header: `${dollars(transfer.amount)} on ${longDate(transfer.nextRun)}`,
            subheader: frequencyOf(transfer),
            body: 'This is how your next deposit is invested.',
            destinations: coreRecurring(transfer).destinations,
          },
        };
      },
      upcomingInvestmentScreen: (_: unknown, { accountId }: { accountId: string }, context: Context) => {
        const transfer = ownTransfers(context).find((entry) => entry.accountId === accountId);
        return (
          transfer && {
            recurringTransferId: transfer.id,
            primaryText: `${dollars(transfer.amount)} will be invested`,
            subText: longDate(transfer.nextRun),
            dismissText: 'Close',
            image: image(pictureOf.photo('upcoming')),
          }
        );
      },
      levelfillFlow: (_: unknown, { recurringTransferId }: { recurringTransferId?: string }, context: Context) =>
        levelfillFlow(context, recurringTransferId ? ownTransfer(context, recurringTransferId) : undefined),
    },
    CoreAccount: {
      recurringTransfers: ({ accountId }: { accountId: string }, _: unknown, context: Context) =>
        ownTransfers(context)
          .filter((transfer) => transfer.accountId === accountId)
          .map(coreRecurring),
    },
    Mutation: {
      recurringDeposit: (_: unknown, input: RecurringDepositArguments, context: Context) => {
        const { externalDeposit, recurringDeposit, transferToReplace } = input;
        const account = ownAccount(context, input.accountId);
        const isLevelfill = recurringDeposit.amountType === 'levelfill';
        if (isLevelfill && !recurringDeposit.amountProperties) throw new Refusal('Please choose a balance.');
        const transfer = create(context, {
          account,
          bank: ownBank(context, externalDeposit.sourceId ?? ''),
          amount: externalDeposit.amount,
          destinations: externalDeposit.destinations,
          schedule: recurringDeposit,
          levelfill: isLevelfill ? recurringDeposit.amountProperties : undefined,
          replaced: transferToReplace ? ownTransfer(context, transferToReplace) : undefined,
        });
        return {
          firstTimeFunded: isFirstFunding(context),
          recurringTransfer: coreRecurring(transfer),
          account: coreAccount(context, account),
          summary: summary(context, transfer),
        };
      },
      updateRecurringTransfer: (_: unknown, { input, action }: UpdateArguments, context: Context) => {
        const transfer = ownTransfer(context, input.recurringTransferId);
        if (action === 'skipNextTransfer') transfer.nextRun = nextRunAfter(transfer.nextRun, transfer.schedule);
        else if (input.status === 'paused') transfer.status = 'paused';
        else if (input.status === 'active') {
          transfer.status = 'active';
          if (transfer.nextRun <= context.world.now) {
            transfer.nextRun = nextRunAfter(context.world.now, transfer.schedule);
          }
        } else throw new Refusal('A recurring transfer can be active or paused.');
        return coreRecurring(transfer);
      },
    },
  },
  routes: {
    'POST /transfer/:bankId/recurring': ({ params, body }, context) => {
      const order = (body.transfer ?? {}) as Schedule & {
        amount: number;
        destinations?: DestinationInput[];
        replaceExisting?: boolean;
      };
      const bank = ownBank(context, params.bankId!);
      const replaced = ownTransfers(context).find((e) => e.accountId === bank.accountId && !e.levelfill);
      const destinations = order.destinations ?? [];
      const amount = Number(order.amount);
      if (!destinations.length) throw new Refusal('Please choose where the money goes.');
      const transfer = create(context, {
        account: ownAccount(context, bank.accountId),
        bank,
        amount,
        destinations,
        schedule: order,
        replaced: order.replaceExisting ? replaced : undefined,
      });
      transfer.parts = shareOut(amount, transfer.parts);
      return { summary: summary(context, transfer), firstTimeFunded: isFirstFunding(context) };
    },
    'DELETE /transfer/recurring/:id': ({ params }, context) => {
      ownTransfer(context, params.id!).status = 'canceled';
      return {};
    },
  },
};
