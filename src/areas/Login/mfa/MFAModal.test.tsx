import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { featureFlagsCache } from '../../../core/flags/cache';
import { WITHDRAWALS_V2 } from '../../../core/flags/keys';
import type { MFAContext } from '../../../core/graphql/links/mfa';
import { startSession } from '../../../core/session';
import { answer } from '../../../core/testing';
import { render } from '../../../design/testing/render';
import type { MfaAction } from '../../../graphql/generated/schema';
import { pressBack } from '../../../navigation/backPress';
import { showAlert } from '../../../platform/alert';
import { MFAModal } from './MFAModal';
import { makeMFAToken } from './testing';

jest.mock('../../../platform/alert');

const sms = makeMFAToken({ format: 'Sms', phoneSuffix: '1234' });
jest.useFakeTimers();
const user = userEvent.setup();

/** Context of an operation that waits for a code. */
const makeContext = (action: MfaAction, mfaToken = sms, context: object = {}) => ({
  mfaToken,
  action,
  operation: { getContext: () => context } as MFAContext['operation'],
  confirm: jest.fn(async () => {}),
  cancel: jest.fn(),
});

const open = async (mfaContext: MFAContext) => {
  const onExit = jest.fn();
  const { rerender } = await render(<MFAModal onExit={onExit} params={{ mfaContext }} />);
  const showNext = (other: MFAContext) => rerender(<MFAModal onExit={onExit} params={{ mfaContext: other }} />);
  return { onExit, showNext };
};

const typeCode = (code: string) => user.type(screen.getByLabelText('Verification code'), code);
const pressContinue = () => user.press(screen.getByText('Continue'));

beforeEach(() => {
  jest.clearAllMocks();
  featureFlagsCache.flags = new Map();
});

const withdrawal = { amount: 250, accountName: 'Individual', strategyLabel: 'Corestone', type: 'amount' };
const liquidation = { ...withdrawal, type: 'liquidation' };
const withoutSuffix = makeMFAToken({ format: 'Sms' });
const byEmail = makeMFAToken({ format: 'Email' });
const byApp = makeMFAToken({ format: 'AuthenticatorApp' });
const byIdentity = makeMFAToken({ format: 'SsnAndDob' });
const GENERAL = 'This operation requires additional verification.';

type Wording = [string, ReturnType<typeof makeContext>, string, string, { isNew?: boolean; disclaimer: boolean }];

test.each<Wording>([
  [
    'personal data',
    makeContext('SetPersonalInfo'),
    'Please confirm your identity',
    'We require verification to make changes.',
    { disclaimer: true },
  ],
  [
    'a new phone number',
    makeContext('SetPhoneNumber'),
    'Verify your new phone number',
    'A code was sent to (xxx)-xxx-1234.',
    { disclaimer: false },
  ],
  [
    'a first phone number',
    makeContext('SetOnboardingPhone'),
    'Verify your phone number',
    'A code was sent to (xxx)-xxx-1234.',
    { disclaimer: false },
  ],
  [
    'a token without the number',
    makeContext('SetPhoneNumber', withoutSuffix),
    'Verify your new phone number',
    'A code was sent to your phone.',
    { disclaimer: false },
  ],
  [
    'a code sent by email',
    makeContext('SetPhoneNumber', byEmail),
    'Verify your new phone number',
    'A code was sent to your email.',
    { disclaimer: false },
  ],
  [
    'a withdrawal',
    makeContext('Withdrawal', sms, { mfaConfirmation: withdrawal }),
    'Confirm your withdrawal',
    'We will initiate your $250 withdrawal from your Corestone holdings in your Individual account. It may take up to 3 business days to process.',
    { disclaimer: true },
  ],
  [
    'a liquidation',
    makeContext('Withdrawal', sms, { mfaConfirmation: liquidation }),
    'Confirm your withdrawal',
    "We'll liquidate your entire holdings in Corestone in your Individual account. It may take up to 3 business days to process.",
    { disclaimer: true },
  ],
  ['a withdrawal without details', makeContext('Withdrawal'), 'Confirm your withdrawal', GENERAL, { disclaimer: true }],
  [
    'a newer withdrawal',
    makeContext('Withdrawal'),
    'Enter verification code',
    "We've sent a code to the phone number ending in 1234.",
    { isNew: true, disclaimer: false },
  ],
  [
    'a newer withdrawal, with a code of an app',
    makeContext('Withdrawal', byApp),
    'Enter verification code',
    'Please enter the code from your authentication app.',
    { isNew: true, disclaimer: false },
  ],
  [
    'a newer withdrawal, with personal data',
    makeContext('Withdrawal', byIdentity),
    'Enter verification code',
    'Please enter your date of birth and the end of your Social Security number.',
    { isNew: true, disclaimer: false },
  ],
  ['anything else', makeContext('Login'), 'Please confirm your identity', GENERAL, { disclaimer: true }],
])(
  'the header explains the confirmation: %s',
  async (_, context, title, explanation, { isNew = false, disclaimer }) => {
    featureFlagsCache.flags = new Map([[WITHDRAWALS_V2, { value: isNew }]]);
    await open(context);
    expect(screen.getByText(title)).toBeOnTheScreen();
    expect(screen.getByText(explanation)).toBeOnTheScreen();
    expect(screen.queryAllByText(/This helps us keep your account secure/)).toHaveLength(Number(disclaimer));
  },
);

test('a wrong code shows an error and can be corrected, and the correct one closes the modal', async () => {
  const mfaContext = makeContext('Withdrawal');
  const { onExit } = await open(mfaContext);
  mfaContext.confirm
    .mockRejectedValueOnce(new Error('That code is wrong.'))
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
    .mockRejectedValueOnce(new Error());
  await pressContinue();
  expect(mfaContext.confirm).not.toHaveBeenCalled();
  await typeCode('1');
  await pressContinue();
  expect(await screen.findByText('That code is wrong.')).toBeOnTheScreen();
  await pressContinue();
  expect(await screen.findByText(/check your network connection/)).toBeOnTheScreen();
  await pressContinue();
  expect(await screen.findByText(/^Something went wrong/)).toBeOnTheScreen();
  expect(onExit).not.toHaveBeenCalled();
  await typeCode('23 456 ');
  await pressContinue();
  expect(mfaContext.confirm).toHaveBeenLastCalledWith(sms, '123456');
  expect(onExit).toHaveBeenCalledTimes(1);
});

test('the close button cancels the operation, and the phone’s back button does nothing', async () => {
  const mfaContext = makeContext('Withdrawal');
  const { onExit } = await open(mfaContext);
  const dispatch = jest.fn();
  expect(pressBack()(dispatch, jest.fn())).toBe(true);
  expect([dispatch, mfaContext.cancel, onExit].flatMap(({ mock }) => mock.calls)).toEqual([]);
  await user.press(screen.getByLabelText('Close'));
  expect([mfaContext.cancel, onExit].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('a code that is accepted late does not close the modal of the next operation', async () => {
  let accept = () => {};
  const first = makeContext('SetPersonalInfo');
  first.confirm.mockReturnValue(new Promise<void>((resolve) => (accept = resolve)));
  const { onExit, showNext } = await open(first);
  await typeCode('1');
  await pressContinue();
  const next = makeContext('Withdrawal', makeMFAToken({ format: 'Sms' }, 1));
  await showNext(next);
  await act(async () => accept());
  expect(onExit).not.toHaveBeenCalled();
  await typeCode('2');
  await pressContinue();
  expect(next.confirm).toHaveBeenCalledWith(next.mfaToken, '2');
});

test('a new code uses its own token, and clears the text typed for the old one', async () => {
  const mfaContext = makeContext('SetPersonalInfo');
  await open(mfaContext);
  await typeCode('1');
  answer({});
  await user.press(screen.getByText('Resend code'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.stringMatching(/^Failed to resend code/)));
  expect(screen.getByLabelText('Verification code')).toHaveDisplayValue('1');

  const calls = answer({ ResendMFA: { data: { resendMFA: { __typename: 'TokenResponse', token: byEmail } } } });
  await user.press(screen.getByText('Having trouble? Send code via email'));
  expect(await screen.findByText(/^Please enter the code sent to your email/)).toBeOnTheScreen();
  expect(calls[0]).toMatchObject({ call: 'ResendMFA', body: { variables: { token: sms, format: 'Email' } } });
  expect(screen.getByLabelText('Verification code')).toHaveDisplayValue('');
  expect(screen.queryByText('Having trouble? Send code via email')).toBeNull();
  await typeCode('2');
  await pressContinue();
  expect(mfaContext.confirm).toHaveBeenCalledWith(byEmail, '2');
});

test('an invalid token only leaves the close button', async () => {
  await open(makeContext('Withdrawal', 'not a token'));
  expect(screen.getByText(/^Unable to initiate MFA verification/)).toBeOnTheScreen();
  expect(screen.queryByText('Continue')).toBeNull();
  expect(screen.getByLabelText('Close')).toBeOnTheScreen();
});

test('a failed resend is not reported once the user has logged in', async () => {
  await open(makeContext('SetPersonalInfo'));
  let fail = (_error: object) => {};
  const calls = answer({ ResendMFA: new Promise<object>((_, reject) => (fail = reject)) });
  await user.press(screen.getByText('Resend code'));
  await waitFor(() => expect(calls).toHaveLength(1));
  startSession();
  await act(async () => fail(new TypeError('Network request failed')));
  await act(async () => jest.advanceTimersByTimeAsync(100));
  expect(showAlert).not.toHaveBeenCalled();
});
