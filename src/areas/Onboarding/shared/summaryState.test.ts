import { getOnboardingSummaryState } from './summaryState';

const newcomer = { hasPin: true, state: 'open' } as const;
const account = (hasRiskProfile: boolean, hasTransferInitiated = false) => ({
  flags: { hasRiskProfile, hasTransferInitiated },
});

test.each([
  [null, null, 'CREATE_USER'],
  [{ ...newcomer, hasPin: false }, account(true, true), 'FINALIZE_USER'],
  [{ ...newcomer, state: 'client' } as const, null, 'HAS_FUNDED_ACCOUNT'],
  [newcomer, null, 'CREATE_ACCOUNT'],
  [newcomer, account(false, true), 'CREATE_RISK_PROFILE'],
  [newcomer, account(true), 'FUND_ACCOUNT'],
  [newcomer, account(true, true), 'HAS_FUNDED_ACCOUNT'],
])('the user %j with the account %j is at the step %s', (user, chosen, state) => {
  expect(getOnboardingSummaryState(user, chosen)).toBe(state);
});
