import { closeAccount, permissionsOf } from './accounts.ts';
import { isNamed } from './banks.ts';
import { available, planWithdrawal } from './orders.ts';
import { findStrategy } from './catalogue.ts';
import { isIra } from './contributions.ts';
import { priceOf } from './market.ts';
import { accountTotal, cents, strategyKeys, today, valueOf } from './portfolio.ts';
import { Refusal } from './refusal.ts';
import { newMovement } from './settlement.ts';
import type { Account, Investor, Movement, World } from './types.ts';

/** What was chosen on the way out. Nothing of it is needed for an account without money. */
export interface Closing {
  bankId?: string;
  reason?: string;
  /** Why money leaves an IRA. */
  distributionCode?: string;
}

/** Money that would come into the account once nobody looks at it any more. */
const isComingIn = ({ kind, status, to }: Movement) => status === 'Pending' && (kind !== 'withdrawal' || to === 'cash');

/** Why an account cannot be closed now, whatever is chosen on the way. */
export const obstacleToClosing = (world: World, account: Account) => {
  const { accountId, closed } = account;
  if (closed) return 'This account is closed already.';
  if (!permissionsOf(world, account).canCloseAccount) return 'This account cannot be closed now.';
  const movements = world.movements.filter((movement) => movement.accountId === accountId);
  if (movements.some(({ kind, status }) => kind === 'deposit' && status === 'Pending')) {
    return 'A deposit into this account is still on its way. Please close it once the money is there.';
  }
  const hasRollover = world.rollovers.some((one) => one.accountId === accountId && one.status === 'Pending');
  return hasRollover || movements.some(isComingIn)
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

/** What can be sold four times a year only. */
export const intervalFundsOf = (world: World, { accountId }: Account) =>
  strategyKeys.filter((key) => findStrategy(key)?.withdrawals === 'Quarterly' && valueOf(world, accountId, key) > 0);

/** An IRA that holds interval funds costs something to close. */
export const closingFeeOf = (world: World, account: Account) =>
  isIra(account) && intervalFundsOf(world, account).length ? 25 : 0;

/** Taken from one of the sales, which brings that much less. */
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

/** Sells everything in an account for its bank, and closes it. Nobody can call that off. */
export const closeForGood = (world: World, investor: Investor, account: Account, closing: Closing) => {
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
