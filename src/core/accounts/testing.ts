/*
 * Turns the records of one investor in the test backend into store records. Banks are found
 * through the investor's accounts, not through the user, so a bank of somebody else's account is
 * left out.
 */
import type { Backend } from '../../../service/backend';
import { accountRecord, bankRecord } from '../../../service/world/records';
import type { AccountRecord, BankRecord } from './records';

/** A test investor's accounts and banks in the shape the store keeps. */
export const storedAccounts = ({ world, findInvestor }: Backend, email: string) => {
  // The address must belong to an investor of this world, since `userId` is read from the result
  // unchecked.
  const investor = findInvestor(email)!;
  const own = world.accounts.filter(({ userId }) => userId === investor.userId);
  return {
    accounts: own.map((account) => accountRecord(world, investor, account) as AccountRecord),
    banks: world.banks
      .filter((bank) => own.some(({ accountId }) => accountId === bank.accountId))
      .map((bank): BankRecord => bankRecord(world, bank)),
  };
};
