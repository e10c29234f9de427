import { admin } from '../../../core/accounts/admin';
import { goto } from '../../../core/navigation/commands';
import { createCoreStore, makeAccount } from '../../../core/testing';
import { fundingV3Reducer, setFundingState } from '../../Funding/shared/fundingState';
import { submitACATSTransfer } from './rollovers';

test.each([
  ['the account of the current page', 'roth', 'roth'],
  ['the account of the last flow if the page names an unknown one', 'foreign', 'traditional'],
])('a rollover continues with %s', (_, shown, expected) => {
  const { dispatch, getState } = createCoreStore({ fundingV3: fundingV3Reducer });
  const accounts = ['roth', 'traditional'].map((accountId) => makeAccount({ accountId }));
  dispatch(admin.setState('accounts', accounts));
  dispatch(setFundingState({ accountId: 'traditional' }));
  dispatch(goto('RetirementRolloverReceipt', { accountId: shown, userRolloverId: 'r' }));
  dispatch(submitACATSTransfer({ rolloverAccountInfo: {} }));
  expect(getState().nav.routes[0]).toMatchObject({
    routeName: 'IRARolloverNavigateToScreen',
    params: { accountId: expected, retirementType: 'IRA', params: { rolloverAccountInfo: {} } },
  });
});
