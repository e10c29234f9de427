import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { getOnboardingAccount } from '../../../core/ports';
import { renderPage } from '../../../sdui/testing/renderPage';
import { Address } from '../address/Address';
import { AddressConfirm } from '../address/AddressConfirm';
import { reducer as address } from '../address/addressState';
import { VerifyPhone } from '../phone/VerifyPhone';
import { AccountTypeScreen } from './AccountTypeScreen';
import { CitizenshipCountry } from './CitizenshipCountry';
import { ControlPersonDetail, FirmDetail, PoliticalExposureDetail } from './DisclosureDetails';
import { DOB } from './DOB';
import { EmploymentDetail, EmploymentDetails } from './EmploymentDetails';
import { IdentityDetails } from './IdentityDetails';
import { type OpenAccountState, openAccountInitialState, reducer as openAccount } from './openAccountState';
import { SSN } from './SSN';
import { VisaExpiry } from './VisaExpiry';

jest.mock('../../../platform/errorReporter');
getOnboardingAccount.fill(() => null);

const open = (Page: ComponentType, answers: Partial<OpenAccountState> = {}) => {
  const initial = { ...openAccountInitialState, ...answers };
  return renderPage(<Page />, {
    reducers: { address, openAccount: (state = initial, action) => openAccount(state, action) },
  });
};

const find = (field: string) => screen.queryByLabelText(field) ?? screen.getByPlaceholderText(field);

test.each<[field: string, Page: ComponentType, typed: string]>([
  ['Employer Name', EmploymentDetails, 'Portland Piano'],
  ['Job Title', EmploymentDetail, 'Tuner'],
  ['Start typing your address here', Address, 'Portland'],
  ['City', AddressConfirm, 'Portland'],
  ['Birthday', IdentityDetails, '04121988'],
  ['Birthday', DOB, '04121988'],
  ['Visa Expiration', VisaExpiry, '04122090'],
  ['Tickers', ControlPersonDetail, 'ABC'],
  ['Firm Name', FirmDetail, 'Portland Piano'],
  ['Organization Name', PoliticalExposureDetail, 'Council'],
  ['Phone number', VerifyPhone, '5551234567'],
])('the field "%s" keeps its text through the lock', async (field, Page, typed) => {
  const { lock } = await open(Page);
  await fireEvent.changeText(find(field), typed);
  await lock(true);
  await lock(false);
  expect(find(field).props.value).toBe(typed);
});

test.each<[name: string, Page: ComponentType]>([
  ['the page of the identity', IdentityDetails],
  ['its own page, where an earlier number was stored', SSN],
])('a typed Social Security number is asked for again after an unlock on %s', async (_, Page) => {
  const { lock } = await open(Page, { ssn: '123-45-6789' });
  await fireEvent.changeText(find('Social Security Number'), '987654321');
  await lock(true);
  await lock(false);
  expect(find('Social Security Number').props.value).toBe('');
});

test('a chosen kind of account and a chosen country stay chosen through the lock', async () => {
  const type = await open(AccountTypeScreen);
  await userEvent.press(screen.getByRole('radio', { name: /^Retirement/ }));
  await type.lock(true);
  await type.lock(false);
  expect(screen.getByRole('radio', { name: /^Retirement/ })).toBeChecked();
  await type.unmount();

  const country = await open(CitizenshipCountry);
  await userEvent.press(screen.getByRole('button', { name: /^Birth Country/ }));
  await userEvent.press(await screen.findByRole('button', { name: 'Albania' }));
  await country.lock(true);
  await country.lock(false);
  expect(screen.getByRole('button', { name: 'Birth Country, Albania' })).toBeOnTheScreen();
});
