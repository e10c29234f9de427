import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { openGlobalDrawer } from '../../../core/ports';
import { renderInFlow } from '../shared/testing';
import { AccountPickerScreen } from './AccountPickerScreen';

test('an account that takes no deposits is not chosen, and a drawer tells why', async () => {
  const backend = createBackend();
  backend.findInvestor('ada@example.com')!.restrictions = [{ accountId: 'A1', type: 'no_deposit', reason: 'review' }];
  const { funding } = await renderInFlow(<AccountPickerScreen />, { flowType: 'default-funding-flow' }, { backend });
  const openDrawer = jest.fn();
  openGlobalDrawer.fill(openDrawer);
  await userEvent.press(screen.getByRole('button', { name: /^Individual/ }));
  await waitFor(() => expect(openDrawer).toHaveBeenCalledWith('verifyAccount', { blockedActionType: 'Deposit' }));
  await userEvent.press(screen.getByRole('button', { name: /^Roth IRA/ }));
  await waitFor(() => expect(funding().accountId).toBe('A2'));
});
