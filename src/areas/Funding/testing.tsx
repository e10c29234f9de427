import type { ReactElement } from 'react';

import { admin } from '../../core/accounts/admin';
import type { AccountRecord } from '../../core/accounts/records';
import { makeAccount } from '../../core/testing';
import { type PageOptions, renderPage } from '../../sdui/testing/renderPage';
import { strategySlice } from '../Strategy/shared/strategySlice';
import { fundingV3Reducer, type FundingV3State } from './shared/fundingState';

type FlowOptions = PageOptions & { account?: Partial<AccountRecord> };

/** Draws a page of a flow that has come so far, for Ada's first account. Later pages are not looked for. */
export const renderInFlow = async (
  page: ReactElement,
  state: FundingV3State,
  { account, ...options }: FlowOptions = {},
) => {
  const initialState: FundingV3State = { accountId: 'A1', accountType: 'individual', sourceType: 'external', ...state };
  const drawn = await renderPage(page, {
    ...options,
    reducers: {
      fundingV3: (current = initialState, action) => fundingV3Reducer(current, action),
      strategy: strategySlice.reducer,
      admin: (current, action) =>
        admin.reducer(current ?? { ...admin.defaultState, accounts: [makeAccount(account)] }, action),
    },
  });
  return { ...drawn, funding: () => drawn.store.getState().fundingV3 };
};
