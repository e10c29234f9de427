import type { BankRecord } from '../../../core/accounts/records';
import type { ScreenName } from '../../../graphql/generated/schema';
import { isWaitingForDeposits } from '../shared/waitingForDeposits';
import type { LevelfillFlow } from './levelfillsState';

const bankScreens: (ScreenName | null)[] = ['sourceSelection', 'bankReLink'];

/**
 * Chooses the bank of a new Levelfill, and adds the pages that it needs. The query takes no account, so the flow can be
 * about another one: its pages and texts about the bank are then dropped.
 */
export const forOwnBank = (
  flow: LevelfillFlow,
  banks: BankRecord[],
  isOnlyIndividualAccount: boolean,
): LevelfillFlow => {
  const proposed = banks.find(({ sourceId }) => sourceId === flow.bankAccount?.sourceId);
  const isAboutAccount = flow.bankAccount ? proposed !== undefined : isOnlyIndividualAccount;
  const pages = (flow.screenStack ?? []).filter((name) => isAboutAccount || !bankScreens.includes(name));
  // The service can ask for another bank: it needs one whose balance it can see.
  const bank = proposed ?? (pages.includes('sourceSelection') ? undefined : banks[0]);
  const needed: ScreenName[] = [
    ...(!bank || isWaitingForDeposits(bank) ? (['sourceSelection'] as const) : []),
    ...(bank?.linkStatus === 'authInvalid' ? (['bankReLink'] as const) : []),
  ];
  const missing = needed.filter((name) => !pages.includes(name));
  return {
    ...flow,
    bankAccount: bank?.sourceId
      ? { __typename: 'BankAccount', id: bank.id, sourceId: bank.sourceId, bankLabel: bank.label ?? null }
      : null,
    screenStack: pages.flatMap((name) => (name === 'idealBalance' ? [...missing, name] : name)),
    screenCopy: (flow.screenCopy ?? []).filter(({ screenName }) => isAboutAccount || !bankScreens.includes(screenName)),
  };
};
