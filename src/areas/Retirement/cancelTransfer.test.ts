import { goto } from '../../core/navigation/commands';
import { answer, createCoreStore } from '../../core/testing';
import { cancelTransfer } from './cancelTransfer';

test('a cancellation that the service refuses is not shown as done', async () => {
  const { dispatch, getState } = createCoreStore();
  dispatch(goto('RetirementRolloverReceipt', { accountId: 'I3', userRolloverId: 'r' }));
  answer({ 'DELETE /rollover/cancel-acats/7': { success: false } });
  await dispatch(cancelTransfer(7));
  expect(getState().nav.routes[0]).toMatchObject({
    routeName: 'IRARolloverNavigateToScreen',
    params: { params: { errorPage: { pageType: 'GENERIC' } } },
  });
});
