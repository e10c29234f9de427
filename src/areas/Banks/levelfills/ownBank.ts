import type { BankRecord } from '../../../core/accounts/records';
import type { ScreenName } from '../../../graphql/generated/schema';
import { isWaitingForDeposits } from '../shared/waitingForDeposits';
import type { LevelfillFlow } from './levelfillsState';

const aboutTheBank: (ScreenName | null)[] = ['sourceSelection', 'bankReLink'];

/**
 * The service doesn't hear for which account a new Levelfill is, and answers for the first one. Whether a bank has to be
 * linked, verified or renewed, the account's own bank decides.
 */
export const forOwnBank = (flow: LevelfillFlow, bank: BankRecord | undefined): LevelfillFlow => {
  const needed: ScreenName[] = [
    ...(!bank || isWaitingForDeposits(bank) ? (['sourceSelection'] as const) : []),
    ...(bank?.linkStatus === 'authInvalid' ? (['bankReLink'] as const) : []),
  ];
  const others = (flow.screenStack ?? []).filter((name) => !aboutTheBank.includes(name));
  const isAboutIt = flow.bankAccount?.sourceId === bank?.sourceId;
  return {
    ...flow,
    screenStack: others.flatMap((name) => (name === 'idealBalance' ? [...needed, name] : name)),
    // Else they name another bank.
    screenCopy: isAboutIt
      ? flow.screenCopy
      : (flow.screenCopy ?? []).filter((copy) => !aboutTheBank.includes(copy.screenName)),
  };
};
