import type { ReactElement } from 'react';

import { createBackend } from '../../../../service/backend';
import { admin } from '../../../core/accounts/admin';
import type { AccountRecord } from '../../../core/accounts/records';
import { storedAccounts } from '../../../core/accounts/testing';
import { ada } from '../../../core/analytics/testing';
import { getRecurring as recurringPort } from '../../../core/ports';
import { type PageOptions, renderPage } from '../../../sdui/testing/renderPage';
import {
  automaticDepositsInitialState,
  type AutomaticDepositsState,
  getRecurring,
  type RecurringTransfer,
  reducer as automaticDeposits,
} from '../../Banks/shared/automaticDepositsState';
import { reducer as plaidLink } from '../../Banks/shared/plaidLinkState';
import { strategySlice } from '../../Strategy/shared/strategySlice';
import { fundingV3Reducer, type FundingV3State } from './fundingState';
import { NavigationProgress } from './NavigationProgress';

type FlowOptions = PageOptions & {
  /** Overrides for the flow's account. */
  account?: Partial<AccountRecord>;
  recurring?: (Pick<RecurringTransfer, 'accountId' | 'recurringTransferId'> & { amountType: string })[];
};

recurringPort.fill(getRecurring);

/**
 * Renders one page of a flow in the given state, for an investor of the local service. The store has their accounts and
 * banks. Later pages aren't rendered.
 */
export const renderInFlow = async (
  page: ReactElement,
  state: FundingV3State = {},
  { backend = createBackend(), signedInAs = 'ada@example.com', account, recurring = [], ...options }: FlowOptions = {},
) => {
  const investor = backend.findInvestor(signedInAs!)!;
  const { accounts: investorAccounts, banks } = storedAccounts(backend, signedInAs!);
  const accountId = state.accountId ?? investorAccounts[0]?.accountId;
  const accounts = investorAccounts.map((record) => ({ ...record, ...(record.accountId === accountId && account) }));
  const accountType = accounts.find((record) => record.accountId === accountId)?.accountType;
  const initialState: FundingV3State = { accountId, accountType, sourceType: 'external', ...state };
  const deposits: AutomaticDepositsState = {
    ...automaticDepositsInitialState,
    recurring: recurring as RecurringTransfer[],
    listed: 'yes',
  };

  const requests = { ...admin.defaultState.requests, banks: { inFlight: false, errorMsg: '' } };
  const rendered = await renderPage(<NavigationProgress>{page}</NavigationProgress>, {
    backend,
    signedInAs,
    user: { ...ada, state: investor.state },
    ...options,
    reducers: {
      fundingV3: (current = initialState, action) => fundingV3Reducer(current, action),
      strategy: strategySlice.reducer,
      plaidLink,
      onboardV2: () => ({ isFetchingOnboardingState: false, isVerifyingEmail: false }),
      admin: (current = { ...admin.defaultState, requests, accounts, banks }, action) => admin.reducer(current, action),
      automaticDeposits: (current = deposits, action) => automaticDeposits(current, action),
    },
  });
  return { ...rendered, funding: () => rendered.store.getState().fundingV3 };
};
