import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../../service/backend';
import { graphQLClient } from '../../../../core/graphql/client';
import { showAlert } from '../../../../platform/alert';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { OnboardingInitialMenuFunding } from './InitialFunding';

jest.mock('../../../../platform/alert', () => ({ showAlert: jest.fn() }));

beforeEach(async () => {
  await graphQLClient.clearStore();
  jest.mocked(showAlert).mockClear();
});

const splash = { title: 'Your account is open', subtitle: null, continueButtonLabel: 'Add Funds' };

const open = async (params: object) => {
  const backend = createBackend();
  backend.controls.setFault('VelorMenuTransferScreen_Query', { errors: [{ message: 'no' }] });
  const page = await renderPage(OnboardingInitialMenuFunding, { backend, params: { accountId: 'A1', ...params } });
  return { ...page, backend };
};

test('a failed load shows an error, and the next press opens the offering', async () => {
  const { backend, openedWith } = await open({ splash, velorMenuChoice: 'index-investing' });
  await userEvent.press(await screen.findByText('Add Funds'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(openedWith).toEqual([]);

  backend.controls.release();
  await userEvent.press(await screen.findByText('Add Funds'));
  await waitFor(() => expect(openedWith).toHaveLength(1));
  expect(openedWith[0]).toMatchObject({
    velorOfferingKey: 'index-investing',
    velorMenuFundingFlowData: { getIndexInvestingOfferingScreenData: expect.anything() },
  });
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a page without texts skips itself, and goes home if the offering can’t be loaded', async () => {
  const { opened, unmount } = await open({ velorMenuChoice: 'managed-stocks' });
  await waitFor(() => expect(opened).toEqual(['Home']));
  expect(showAlert).not.toHaveBeenCalled();
  await unmount();

  const other = await open({});
  await waitFor(() => expect(other.opened).toEqual(['OnboardingInvest']));
});
