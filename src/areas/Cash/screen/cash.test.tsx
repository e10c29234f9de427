import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { createBackend } from '../../../../service/backend';
import { featureFlagsCache } from '../../../core/flags/cache';
import { ENABLE_YIELDBOX } from '../../../core/flags/keys';
import { startSession } from '../../../core/session';
import { CashScreenDocument } from '../../../graphql/generated/operations';
import { renderPage } from '../../../sdui/testing/renderPage';
import { alerts } from '../testing';
import { Cash } from './Cash';
import { UiCashStrategySectionDepositProgress } from './sections/UiCashStrategySectionDepositProgress';

jest.mock('../../../platform/alert');

const user = userEvent.setup();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(Image, 'getSize').mockImplementation(() => new Promise(() => {}));
  startSession();
});

test('a refused opt-in shows an alert, an accepted one shows congratulations', async () => {
  const backend = createBackend();
  const investor = backend.findInvestor('ada@example.com')!;
  const restrictions = [{ type: 'no_yieldbox', reason: 'review' }];
  investor.restrictions = restrictions;
  await renderPage(Cash, { backend, params: { accountId: 'A3' } });
  await user.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(alerts()).toEqual(['Error']));
  expect(investor.earnsInterest).toBe(false);

  restrictions.pop();
  await user.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(investor.earnsInterest).toBe(true));
  expect(await screen.findByText('Your cash earns interest.')).toBeOnTheScreen();
  expect(alerts()).toEqual(['Error']);
});

test('a loaded page stays when a refresh fails, and a first load that failed can be retried', async () => {
  const backend = createBackend();
  backend.controls.setFault('CashScreen', { errors: [{ message: 'Not now' }], times: 1 });
  const page = await renderPage(Cash, { backend, params: { accountId: 'A3' } });
  await user.press(await screen.findByText('Continue'));
  expect(await screen.findByText('Questions')).toBeOnTheScreen();

  backend.controls.setFault('CashScreen', { errors: [{ message: 'Not now' }] });
  await page.setFocused(false);
  await page.setFocused(true);
  await waitFor(() => expect(backend.controls.callsOf('CashScreen')).toHaveLength(3));
  await act(async () => {});
  expect(screen.getByText('Questions')).toBeOnTheScreen();
});

test('the page waits for the setting: it could be that of Yieldbox', async () => {
  featureFlagsCache.flags = new Map([[ENABLE_YIELDBOX, { value: true }]]);
  const backend = createBackend();
  backend.controls.setFault('YieldboxSetting', { hold: true });
  const variables = { accountId: 'A1-yieldbox' };
  const signedInAs = 'ada+yieldbox@example.com';
  const { client } = await renderPage(Cash, { backend, signedInAs, params: { ...variables } });
  await waitFor(() => expect(client.readQuery({ query: CashScreenDocument, variables })).not.toBeNull());
  await act(async () => {});
  expect(screen.queryByText('Questions')).toBeNull();
  backend.controls.release();
  expect(await screen.findByText('Can I switch it off?')).toBeOnTheScreen();
  featureFlagsCache.flags = new Map();
});

test.each([
  [1.4, '100%'],
  [0.35, '35%'],
  [-1, '0%'],
])('a progress of %p fills %s of the bar', async (percent, width) => {
  const section = {
    __typename: 'UiCashStrategySectionDepositProgress' as const,
    sectionId: 'progress',
    icon: null,
    title: null,
    body: null,
    learn: null,
    cta: null,
    bar: { __typename: 'CashDepositProgressBar' as const, color: null, percent, left: '', right: '' },
  };
  await renderPage(<UiCashStrategySectionDepositProgress section={section} />);
  expect(screen.getByTestId('progress')).toHaveStyle({ width });
});
