import type { ReactElement } from 'react';

import { createBackend } from '../../../service/backend';
import { accountRecord, bankRecord } from '../../../service/world/records';
import { admin } from '../../core/accounts/admin';
import { adminInitialState } from '../../core/accounts/adminState';
import type { AccountRecord, BankRecord } from '../../core/accounts/records';
import { ada } from '../../core/analytics/testing';
import { createTestClient } from '../../core/graphql/testing';
import { renderPage } from '../../sdui/testing/renderPage';
import {
  automaticDepositsInitialState,
  type RecurringTransfer,
  reducer as automaticDeposits,
} from '../Banks/shared/automaticDepositsState';
import { fundingV3Reducer, type FundingV3State } from './shared/fundingState';

interface FlowOptions {
  signedInAs?: string;
  state?: FundingV3State;
  recurring?: Pick<RecurringTransfer, 'accountId' | 'amountType' | 'recurringTransferId'>[];
}

/** Draws a page of a flow for an investor of the local service, whose accounts and banks the store holds. */
export const renderInFlow = async (
  page: ReactElement,
  { signedInAs = 'ada@example.com', state: known = {}, recurring = [] }: FlowOptions = {},
) => {
  const backend = createBackend();
  const { world } = backend;
  const investor = backend.findInvestor(signedInAs)!;
  const own = world.accounts.filter(({ userId }) => userId === investor.userId);
  const accounts = own.map((account) => accountRecord(world, investor, account) as AccountRecord);
  const banks = world.banks
    .filter((bank) => own.some(({ accountId }) => accountId === bank.accountId))
    .map((bank): BankRecord => bankRecord(world, bank));
  const start: FundingV3State = {
    accountType: accounts.find(({ accountId }) => accountId === known.accountId)?.accountType,
    ...known,
  };
  const drawn = await renderPage(page, {
    client: createTestClient({ backend, signedInAs }),
    user: { ...ada, state: investor.state },
    reducers: {
      fundingV3: (state = start, action) => fundingV3Reducer(state, action),
      admin: (state = { ...adminInitialState, accounts, banks }, action) => admin.reducer(state, action),
      automaticDeposits: (
        state = { ...automaticDepositsInitialState, recurring: recurring as RecurringTransfer[] },
        action,
      ) => automaticDeposits(state, action),
    },
  });
  return { ...drawn, backend, funding: () => drawn.store.getState().fundingV3 };
};
