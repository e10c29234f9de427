import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { getOnboardingAccount } from '../../../core/ports';
import { renderPage } from '../../../sdui/testing/renderPage';
import { CitizenshipDetails } from './CitizenshipDetails';
import { openAccount } from './openAccount';
import { type Citizenship, openAccountInitialState, reducer } from './openAccountState';

jest.mock('../../../platform/errorReporter');
getOnboardingAccount.fill(() => null);

const user = userEvent.setup();
const france = { cca2: 'FR', name: 'France' };
const visa: Citizenship = {
  citizenship: 'visa',
  citizenshipCountry: france,
  birthCountry: france,
  visaType: 'O1',
  visaExpiry: '2090-01-02',
};

const open = async (citizenship?: Citizenship) => {
  const initial = { ...openAccountInitialState, ...(citizenship && { citizenship }) };
  const page = await renderPage(<CitizenshipDetails />, {
    reducers: { openAccount: (state = initial, action) => reducer(state, action) },
  });
  const submit = async () => {
    const steps = page.opened.length;
    await user.press(row('Next'));
    await waitFor(() => expect(page.opened).toHaveLength(steps + 1));
    return page.store.getState().openAccount.citizenship;
  };
  return { ...page, submit };
};

const row = (name: string) => screen.getByRole('button', { name });
const isReady = () => row('Next').props.accessibilityState?.disabled !== true;
const typeExpiry = (digits: string) => fireEvent.changeText(screen.getByLabelText('Visa Expiration'), digits);

const chooseStatus = async (from: string, to: string) => {
  await user.press(row(`Citizenship Status, ${from}`));
  await user.press(await screen.findByRole('button', { name: to }));
  await screen.findByRole('button', { name: `Citizenship Status, ${to}` });
};

test('a visa needs an expiry date in the future', async () => {
  const { submit } = await open();
  await chooseStatus('U.S. Citizen', 'Visa Holder');
  expect(isReady()).toBe(false);
  await typeExpiry('0101209');
  expect(screen.queryByText('Please enter a valid date in MM/DD/YYYY format')).toBeNull();
  await fireEvent(screen.getByLabelText('Visa Expiration'), 'blur');
  for (const [digits, message] of [
    ['0101209', 'Please enter a valid date in MM/DD/YYYY format'],
    ['01012020', 'Your visa cannot be expired.'],
    ['02302090', 'Your visa cannot be expired.'],
  ] as const) {
    await typeExpiry(digits);
    expect(screen.getByText(message)).toBeOnTheScreen();
    expect(isReady()).toBe(false);
  }
  await typeExpiry('01022090');
  expect(isReady()).toBe(true);
  expect(await submit()).toMatchObject({ citizenship: 'visa', visaType: 'F1', visaExpiry: '2090-01-02' });
});

test('earlier answers are shown, also when another page has changed them', async () => {
  const { submit, store } = await open(visa);
  expect(row('Visa Type, O-1')).toBeOnTheScreen();
  expect(isReady()).toBe(true);
  expect(await submit()).toEqual(visa);

  await act(() => store.dispatch(openAccount.setCitizenship('greencard')));
  expect(row('Citizenship Status, Green Card Holder')).toBeOnTheScreen();
  expect(await submit()).toMatchObject({ citizenship: 'greencard', visaType: null, visaExpiry: null });
});

test('unsaved choices outlive the lock', async () => {
  const { lock, submit } = await open();
  await chooseStatus('U.S. Citizen', 'Visa Holder');
  await typeExpiry('01022090');
  await lock(true);
  await lock(false);
  expect(await submit()).toMatchObject({ citizenship: 'visa', visaExpiry: '2090-01-02' });
});

test('an expired visa must be entered again', async () => {
  await open({ ...visa, visaExpiry: '2020-01-02' });
  expect(screen.getByText('Your visa cannot be expired.')).toBeOnTheScreen();
  expect(isReady()).toBe(false);
});
