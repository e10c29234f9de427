import { admin } from '../../../core/accounts/admin';
import { getThisYear } from '../../../core/format/newYorkDay';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { type JsonObject, textOf } from '../../../utils/json';
import type { FundingStart } from './startFundingFlow';
import { openFundingFlow } from './startFundingFlow';

/**
 * Invests the cash of a finished rollover. Fetches the account again, as the stored one dates from before the rollover.
 */
const investRollover =
  (params: JsonObject): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const accountId = textOf(params.accountId) ?? generalAccountIdSelector(getState());
    const isKnown = logFailure(dispatch(admin.fetchAccounts()), 'The accounts could not be fetched');
    const { rolloverAmount } = params;
    if (typeof rolloverAmount !== 'number') await isKnown;
    const account = admin.getAccount(accountId, getState());
    if (!account) return;
    const userRolloverId = textOf(params.userRolloverId);
    await dispatch(
      openFundingFlow('rollover-investing-flow', {
        accountId,
        accountType: account.accountType,
        amount: typeof rolloverAmount === 'number' ? rolloverAmount : account.cash,
        sourceType: 'cash',
        ira: { contributionYear: getThisYear(), fundingType: 'cash' },
        ...(userRolloverId && { rollover: { userRolloverId } }),
      }),
    );
  };

const investInStrategy = ({ strategyKey, accountId }: JsonObject): Thunk<unknown> => {
  const destination = textOf(strategyKey);
  if (!destination || !textOf(accountId)) return () => undefined;
  return openFundingFlow('single-strategy-flow', {
    accountId: textOf(accountId),
    destinationType: 'custom',
    destinations: [{ destination, amount: 0, percent: 1 }],
    sourceType: 'external',
  });
};

/** Starts a flow by the service's name for it. Unknown names do nothing. */
export const startSduiFundingFlow = (flowType: string, params: JsonObject = {}): Thunk<unknown> => {
  switch (flowType) {
    case 'rollover-investing-flow':
      return investRollover(params);
    case 'single-strategy-flow':
      return investInStrategy(params);
    case 'default-funding-flow':
    case 'target-portfolio-flow':
      return openFundingFlow(flowType, params as FundingStart);
    default:
      return () => undefined;
  }
};
