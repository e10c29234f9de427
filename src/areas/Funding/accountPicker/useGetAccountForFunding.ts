import { useCallback } from 'react';

import { admin } from '../../../core/accounts/admin';
import { throwErrorSafe } from '../../../core/reporting/errors';
import { useStore } from '../../../core/store/hooks';
import { getFirstIraAnswers } from '../engine/iraAnswers';
import { type FundingV3State, getFundingState } from '../shared/fundingState';
import { createAccountIfNeeded } from '../shared/placeholderAccounts';

type AccountForFunding = { redirectToAccountCreation?: () => unknown; nextState?: Partial<FundingV3State> };

/** Gives the flow's state for a chosen account: its bank pays, and an IRA starts with this year. */
export const useGetAccountForFunding = () => {
  const { dispatch, getState } = useStore();
  return useCallback(
    async (choice: string): Promise<AccountForFunding> => {
      const { redirectToAccountCreation } = createAccountIfNeeded(dispatch, choice);
      if (redirectToAccountCreation) return { redirectToAccountCreation };
      const account = admin.getAccount(choice, getState());
      if (!account) {
        throwErrorSafe(new Error('should have an account available at this point'));
        return {};
      }
      const { accountId, accountType } = account;
      const bank = admin.getBanks(getState(), accountId)[0];
      return {
        nextState: {
          accountId,
          accountType,
          // A bank of another account can't pay into this one.
          ...(bank ? { sourceType: 'external', sourceId: bank.id } : { sourceId: undefined }),
          ...getFirstIraAnswers(accountType, getFundingState(getState())),
        },
      };
    },
    [dispatch, getState],
  );
};
