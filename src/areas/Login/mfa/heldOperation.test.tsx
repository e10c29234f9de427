import { screen, userEvent } from '@testing-library/react-native';

import { graphQLClient } from '../../../core/graphql/client';
import { isMFACancelledError } from '../../../core/graphql/errors';
import { answer } from '../../../core/testing';
import { render } from '../../../design/testing/render';
import { UpsertPersonalInfoDocument } from '../../../graphql/generated/operations';
import { GraphQLProvider } from '../../../navigation/providers/GraphQLProvider';
import * as slots from '../../../navigation/slots';
import { MFAModal } from './MFAModal';
import { makeMFAToken } from './testing';

jest.useFakeTimers();
const user = userEvent.setup();

const refuse = (code: string, more = {}) => ({
  errors: [{ message: 'That code is wrong.', extensions: { code, ...more } }],
});
const mfaToken = makeMFAToken({ format: 'Sms', phoneSuffix: '0199' });
const challenge = refuse('MFA_REQUIRED', { mfaToken, action: 'SetPhoneNumber' });

/** Changes a phone number, for which the service requires a code. */
const changeNumber = async () => {
  slots.MFAModal.fill(MFAModal);
  await render(<GraphQLProvider>{null}</GraphQLProvider>);
  answer({ UpsertPersonalInfo: challenge });
  const variables = { data: { phone: '5035550199' } };
  const change = graphQLClient.mutate({ mutation: UpsertPersonalInfoDocument, variables });
  const outcome = change.catch((error: unknown) => error);
  expect(await screen.findByText('A code was sent to (xxx)-xxx-0199.')).toBeOnTheScreen();
  return { outcome };
};

const confirm = async (code: string) => {
  await user.type(screen.getByLabelText('Verification code'), code);
  await user.press(screen.getByText('Continue'));
};
const isModalOpen = () => screen.queryByText('Verify your new phone number') !== null;

test('a change that needs a code is saved after the correct one', async () => {
  const { outcome } = await changeNumber();
  answer({ UpsertPersonalInfo: refuse('MFA_VERIFICATION_FAILED') });
  await confirm('1');
  expect(await screen.findByText('That code is wrong.')).toBeOnTheScreen();
  const data = { upsertPersonalInfo: { __typename: 'PersonalInfo', id: 'ada' } };
  answer({ UpsertPersonalInfo: { data } });
  await confirm('2');
  expect(await outcome).toMatchObject({ data });
  expect(isModalOpen()).toBe(false);
});

test('a cancelled change fails with an error that its page can ignore', async () => {
  const { outcome } = await changeNumber();
  await user.press(screen.getByLabelText('Close'));
  expect(isMFACancelledError(await outcome)).toBe(true);
  expect(isModalOpen()).toBe(false);
});
