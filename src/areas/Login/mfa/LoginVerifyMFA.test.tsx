import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { getCRM } from '../../../core/ports';
import { login } from '../../../core/signIn/login';
import { loginSlice } from '../../../core/signIn/loginState';
import { answer } from '../../../core/testing';
import { fillTogether } from '../../../design/testing/fillTogether';
import { openPage } from '../testing';
import { LoginVerifyMFA } from './LoginVerifyMFA';
import { makeMFAToken } from './testing';

jest.mock('../../../core/socket/socket');

jest.useFakeTimers();
const user = userEvent.setup();

const open = (verifyMFA?: object) =>
  openPage(LoginVerifyMFA, 'Login/VerifyMFA', ({ dispatch }) => {
    if (verifyMFA) dispatch(login.setMFAToken(makeMFAToken(verifyMFA)));
  });

const pressContinue = () => user.press(screen.getByText('Continue'));
const codesIn = (calls: ReturnType<typeof answer>) =>
  calls.map(({ body }) => (body as { variables: { code: string } }).variables.code);

test('the date of birth and the last digits of the SSN are sent together, once both are complete', async () => {
  const calls = answer({ VerifyLoginMFA: { errors: [{ message: 'That is wrong.' }] } });
  await open({ format: 'SsnAndDob' });
  await user.type(screen.getByLabelText('Date of Birth'), '1311990');
  await user.type(screen.getByLabelText('Last 4 digits of SSN'), '6789');
  await pressContinue();
  expect(calls).toEqual([]);
  await fillTogether({ 'Date of Birth': '01311990', 'Last 4 digits of SSN': '6780' });
  await pressContinue();
  expect(await screen.findByText('That is wrong.')).toBeOnTheScreen();
  expect(codesIn(calls)).toEqual(['6780,1990-01-31']);
});

test('a lost connection shows a plain message', async () => {
  answer({});
  await open({ format: 'AuthenticatorApp' });
  await user.type(screen.getByLabelText('Verification code'), '1');
  await pressContinue();
  expect(await screen.findByText(/^Something went wrong/)).toBeOnTheScreen();
});

test('the page stays unchanged after a correct code, while the next page loads', async () => {
  const { dispatch } = await open({ format: 'Sms' });
  await act(async () => dispatch(loginSlice.setState('mfaToken', undefined)));
  expect(screen.getByText('Verify your identity')).toBeOnTheScreen();
});

test('without a token the page only offers to go back', async () => {
  const { dispatch } = await open();
  expect(screen.getByText('Error verifying identity')).toBeOnTheScreen();
  expect(screen.getByText('Back to Login')).toBeOnTheScreen();
  await act(async () => dispatch(login.setMFAToken(makeMFAToken({ format: 'Sms' }))));
  expect(screen.getByText('Verify your identity')).toBeOnTheScreen();
});

test('a chat that can’t be opened shows the support email', async () => {
  await open({ format: 'Sms' });
  getCRM.fill(() => Promise.reject(new Error('raw')));
  await user.press(screen.getByText('Need Help?'));
  expect(
    await screen.findByText(/^There was an error connecting you, please try again or email \S+@/),
  ).toBeOnTheScreen();
  await fireEvent(screen.getByTestId('drawer-backdrop'), 'responderRelease');
  await waitFor(() => expect(screen.queryByText(/^There was an error/)).toBeNull());
});
