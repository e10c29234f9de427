import { closeAccount, permissionsOf } from './accounts.ts';
import { isNamed } from './banks.ts';
import { findStrategy } from './catalogue.ts';
import { isIra } from './contributions.ts';
import { priceOf } from './market.ts';
import { available, planWithdrawal } from './orders.ts';
import { accountTotal, cents, strategyKeys, today, valueOf } from './portfolio.ts';
import { Refusal } from './refusal.ts';
import { newMovement } from './settlement.ts';
import type { Account, Investor, Movement, World } from './types.ts';

/** Choices made while closing an account. An empty account needs none of them. */
export interface Closing {
  bankId?: string;
  reason?: string;
  /** Reason for the distribution from an IRA. */
  distributionCode?: string;
}

/** Money that would arrive after the account was closed. */
const isIncoming = ({ kind, status, to }: Movement) => status === 'Pending' && (kind !== 'withdrawal' || to === 'cash');

/** Reason why an account can't be closed now, whatever the investor chooses. */
export const obstacleToClosing = (world: World, account: Account) => {
  const { accountId, closed } = account;
  if (closed) return 'This account is closed already.';
  if (!permissionsOf(world, account).canCloseAccount) return 'This account cannot be closed now.';
  const movements = world.movements.filter((movement) => movement.accountId === accountId);
  if (movements.some(({ kind, status }) => kind === 'deposit' && status === 'Pending')) {
    return 'A deposit into this account is still on its way. Please close it once the money is there.';
  }
  const hasRollover = world.rollovers.some((one) => one.accountId === accountId && one.status === 'Pending');
  return hasRollover || movements.some(isIncoming)
    ? 'Money is still on its way into this account. Please close it once the money is there.'
    : undefined;
};

const checkMayClose = (world: World, account: Account, { bankId }: Closing) => {
  const obstacle = obstacleToClosing(world, account);
  if (obstacle) throw new Refusal(obstacle);
  const { accountId } = account;
  if (bankId && !world.banks.some((bank) => isNamed(bankId)(bank) && bank.accountId === accountId)) {
    throw new Refusal('That bank is not linked to this account.');
  }
};

/** Strategies held in an account that can be sold only four times a year. */
export const intervalFundsOf = (world: World, { accountId }: Account) =>
  strategyKeys.filter((key) => findStrategy(key)?.withdrawals === 'Quarterly' && valueOf(world, accountId, key) > 0);

/** Closing an IRA that holds interval funds costs a fee. */
export const closingFeeOf = (world: World, account: Account) =>
  isIra(account) && intervalFundsOf(world, account).length ? 25 : 0;

/** Deducts the fee from one of the sales. */
const charge = (world: World, sale: Movement, fee: number) => {
  const { accountId, from: strategy } = sale;
  const amount = Math.min(fee, sale.amount);
  const parts = [{ strategy, amount, percent: 1 }];
  const { now } = world;
  const order = { accountId, kind: 'fee', from: strategy, to: 'outside', amount, parts, due: now } as const;
  const movement: Movement = { ...newMovement(world, order), status: 'Completed', done: now };
  const day = today(world);
  const units = -amount / priceOf(strategy, day);
  world.entries.push({ accountId, strategy, day, units, dollars: 0, movementId: movement.id });
  world.movements.push(movement);
  sale.amount = cents(sale.amount - amount);
  sale.parts = [{ strategy, amount: sale.amount, percent: 1 }];
};

/** Sells everything in an account, sends the money to its bank and closes the account. This can't be undone. */
export const liquidateAndClose = (world: World, investor: Investor, account: Account, closing: Closing) => {
  const { accountId } = account;
  const { bankId, reason, distributionCode } = closing;
  checkMayClose(world, account, closing);

  const sales: Movement[] = [];
  if (accountTotal(world, accountId) !== 0) {
    if (!bankId) throw new Refusal('Please choose a bank for your money.');
    if (Boolean(reason) === Boolean(distributionCode)) throw new Refusal('Please tell us why you close this account.');
    for (const strategy of strategyKeys.filter((key) => available(world, accountId, key) > 0)) {
      const order = {
        strategy,
        destination: bankId,
        amount: 0,
        type: 'liquidation',
        reason,
        distributionCode,
      } as const;
      sales.push(planWithdrawal(world, investor, account, order));
    }
  }

  const fee = closingFeeOf(world, account);
  const [largest] = sales.toSorted((a, b) => b.amount - a.amount);
  if (fee && largest) charge(world, largest, fee);
  world.movements.push(...sales);
  for (const movement of world.movements) if (movement.accountId === accountId) movement.isFinal = true;
  for (const transfer of world.recurring) if (transfer.accountId === accountId) transfer.status = 'canceled';
  closeAccount(account, world.now);
  const hasOpenOne = world.accounts.some(({ userId, closed }) => userId === investor.userId && !closed);
  if (!hasOpenOne) investor.state = 'churned';
};
