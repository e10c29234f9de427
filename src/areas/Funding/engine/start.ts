import { admin } from '../../../core/accounts/admin';
import { closePreviousFlow } from '../../../core/navigation/closePreviousFlow';
import { goto } from '../../../core/navigation/commands';
import type { StoreState, Thunk } from '../../../core/store/types';
import { type FundingV3State, startFlowWith } from '../shared/fundingState';
import type { FundingStart } from '../shared/startFundingFlow';
import { InvestmentExperience } from './experience';
import { getFirstIraAnswers } from './iraAnswers';
import { isFundingFlowType } from './lists';
import { asLatestNavigation } from './moves';
import { getNextFundingScreen } from './next';
import { isFundingRoute } from './routes.data';

/** Old flow names that the service and other pages still use. */
const formerFlows = ['target-portfolio-flow', 'target-portfolio-wealth-calc-flow'];

type Source = Pick<FundingV3State, 'sourceType' | 'sourceId'>;

const chooseSource = (state: FundingV3State, store: StoreState): Source => {
  const { accountId, sourceType, sourceId, destinations, flow } = state;
  const toCash = destinations?.some(({ destination }) => destination === 'cash') ?? false;
  if (!accountId) return toCash ? { sourceType: 'external' } : {};
  // Asks for the bank of an edited deposit if it is unknown: another one must not pay instead.
  if (flow?.isEditRecurringDeposits && !sourceId) return { sourceType: undefined };

  const bank: Source = { sourceType: 'external', sourceId: sourceId ?? admin.getBanks(store, accountId)[0]?.id };
  if (sourceType === 'external') return bank;
  // Cash can't be invested in cash.
  if (sourceType) return { sourceType: toCash ? 'external' : sourceType };
  const hasCash = (admin.getAccount(accountId, store)?.cash ?? 0) > 0;
  return hasCash && !toCash && !flow?.forceRecurring ? { sourceType: 'cash' } : bank;
};

/** State of a flow before its first page: the only account, and the source of the money. */
export const prefill = ({ accountId: given, ...options }: FundingStart, store: StoreState): FundingV3State => {
  // After the last account is closed it stays the current one. Another account must be chosen, not guessed.
  const isClosed = admin.getAccountFlags(given, store).isClosed;
  const accountId = isClosed ? undefined : given || admin.getOnlyOpenAccountId(store);
  const accountType = admin.getAccount(accountId, store)?.accountType;
  const { ira } = getFirstIraAnswers(accountType, options);
  const state: FundingV3State = {
    ...options,
    ...(accountId && { accountId, accountType }),
    ...(ira && { ira: { ...ira, ...options.ira } }),
  };
  return {
    ...state,
    ...chooseSource(state, store),
    ...(state.isRecurring && { investingPreference: 'diy_preference' }),
  };
};

/** Starts a flow on its first needed page. The state of an earlier flow stays until that page is found. */
export const start =
  (name: string, options: FundingStart): Thunk<Promise<void>> =>
  (dispatch, getState) =>
    asLatestNavigation(async (isLatest) => {
      const flowType = formerFlows.includes(name) ? 'default-funding-flow' : name;
      if (!isFundingFlowType(flowType)) throw new Error('unexpected type');
      const store = getState();
      const state = prefill(options, store);
      const { screen } = await getNextFundingScreen(flowType, null, state, store, dispatch);
      if (!isLatest()) return;
      InvestmentExperience.reset();
      dispatch(closePreviousFlow(isFundingRoute));
      dispatch(startFlowWith({ ...state, flowType }));
      if (screen) dispatch(goto(screen));
    });
