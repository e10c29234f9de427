import { screen, userEvent } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { createTestClient } from '../../../core/graphql/testing';
import { supportChat, supportChatWindow } from '../../../platform/supportChat';
import { renderPage } from '../../../sdui/testing/renderPage';
import { VerifyAccountDrawer } from './VerifyAccountDrawer';

test.each([
  ['documents are missing', 'NEEDS_SUBMISSION', 'Verify your account', 'Verify account', ['Upload/RequiredList']],
  ['an account is on hold', undefined, 'Account on hold', 'Contact support', []],
] as const)('the drawer offers the right action when %s', async (_, status, title, button, pages) => {
  const backend = createBackend();
  if (status) backend.findInvestor('ada@example.com')!.documents = [{ type: 'ID', status }];
  const onDismiss = jest.fn();
  const { opened } = await renderPage(<VerifyAccountDrawer show onDismiss={onDismiss} blockedActionType="LinkBank" />, {
    client: createTestClient({ backend }),
  });
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(screen.getByText(/will not be able to add or modify linked bank accounts\./)).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByText(button));
  expect(opened).toEqual(pages);
  expect(onDismiss).toHaveBeenCalled();
  expect(supportChatWindow.getAddress() !== undefined).toBe(button === 'Contact support');
  // An open chat shows an alert after its time limit.
  supportChat.close();
});
