import type { BankRecord } from '../../../core/accounts/records';
import type { ScreenName } from '../../../graphql/generated/schema';
import { isWaitingForDeposits } from '../shared/waitingForDeposits';
import type { LevelfillFlow } from './levelfillsState';

const bankScreens: (ScreenName | null)[] = ['sourceSelection', 'bankReLink'];

/**
 * Replaces the flow's pages about the bank with those that the account's own bank needs. The query for a new Levelfill
 * takes no account, so the service answers for the first one.
 */
export const forOwnBank = (flow: LevelfillFlow, bank: BankRecord | undefined): LevelfillFlow => {
  const needed: ScreenName[] = [
    ...(!bank || isWaitingForDeposits(bank) ? (['sourceSelection'] as const) : []),
    ...(bank?.linkStatus === 'authInvalid' ? (['bankReLink'] as const) : []),
  ];
  const others = (flow.screenStack ?? []).filter((name) => !bankScreens.includes(name));
  const isAboutOwnBank = flow.bankAccount?.sourceId === bank?.sourceId;
  return {
    ...flow,
    screenStack: others.flatMap((name) => (name === 'idealBalance' ? [...needed, name] : name)),
    // Drops texts that name another account's bank.
    screenCopy: isAboutOwnBank
      ? flow.screenCopy
      : (flow.screenCopy ?? []).filter((copy) => !bankScreens.includes(copy.screenName)),
  };
};
