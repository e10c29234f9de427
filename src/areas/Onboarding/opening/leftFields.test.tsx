import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { getOnboardingAccount } from '../../../core/ports';
import { renderPage } from '../../../sdui/testing/renderPage';
import { DOB } from './DOB';
import { EmploymentDetails } from './EmploymentDetails';
import { IdentityDetails } from './IdentityDetails';
import { reducer as openAccount } from './openAccountState';
import { SSN } from './SSN';

jest.mock('../../../platform/errorReporter');
getOnboardingAccount.fill(() => null);

const draw = (Page: ComponentType) => renderPage(<Page />, { reducers: { openAccount } });

test.each<[name: string, Page: ComponentType, typed: string, problem: RegExp]>([
  ['Birthday', DOB, '0412', /valid date/],
  ['Social Security Number', SSN, '12345', /9 digit/],
  ['Birthday', IdentityDetails, '0412', /valid date/],
  ['Social Security Number', IdentityDetails, '12345', /9 digit/],
])('a half-typed "%s" shows an error once its field loses the focus', async (name, Page, typed, problem) => {
  await draw(Page);
  const field = screen.getByLabelText(name);
  await fireEvent(field, 'blur');
  expect(screen.queryByText(problem)).toBeNull();
  await fireEvent.changeText(field, typed);
  await fireEvent(field, 'blur');
  expect(screen.getByText(problem)).toBeOnTheScreen();
});

test.each([DOB, IdentityDetails])('a complete birthday that is refused shows why at once', async (Page) => {
  await draw(Page);
  await fireEvent.changeText(screen.getByLabelText('Birthday'), '02302000');
  expect(screen.getByText(/valid date/)).toBeOnTheScreen();
});

test('missing details of an employer show an error after the press', async () => {
  await draw(EmploymentDetails);
  expect(screen.queryByText(/^Please provide/)).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Next' }));
  expect(screen.getByText(/^Please provide your employer's name/)).toBeOnTheScreen();
});
