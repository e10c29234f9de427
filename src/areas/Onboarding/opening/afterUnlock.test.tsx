import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { getOnboardingAccount } from '../../../core/ports';
import { renderPage } from '../../../sdui/testing/renderPage';
import { Address } from '../address/Address';
import { AddressConfirm } from '../address/AddressConfirm';
import { reducer as address } from '../address/addressState';
import { EmploymentDetail, EmploymentDetails } from './EmploymentDetails';
import { reducer as openAccount } from './openAccountState';

jest.mock('../../../platform/errorReporter');
getOnboardingAccount.fill(() => null);

test.each<[field: string, Page: ComponentType]>([
  ['Employer Name', EmploymentDetails],
  ['Job Title', EmploymentDetail],
  ['Start typing your address here', Address],
  ['City', AddressConfirm],
])('what was typed under "%s" is still there after an unlock', async (field, Page) => {
  const { lock } = await renderPage(<Page />, { reducers: { address, openAccount } });
  const find = () => screen.queryByLabelText(field) ?? screen.getByPlaceholderText(field);
  await fireEvent.changeText(find(), 'Portland');
  await lock(true);
  await lock(false);
  expect(find().props.value).toBe('Portland');
});
