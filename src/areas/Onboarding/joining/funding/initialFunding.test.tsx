import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createBackend } from '../../../../../service/backend';
import { graphQLClient } from '../../../../core/graphql/client';
import type { NavAction } from '../../../../core/navigation/types';
import { createCoreStore } from '../../../../core/testing';
import { NavigationHost } from '../../../../navigation/host/NavigationHost';
import { createNavReducer } from '../../../../navigation/router/createNavReducer';
import type { Navigator, ScreenNavigation } from '../../../../navigation/router/navigator';
import { showAlert } from '../../../../platform/alert';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { createObservable } from '../../../../utils/observable';
import { OnboardingInitialMenuFunding } from './InitialFunding';
import { useSkipWithoutTexts } from './useSkipWithoutTexts';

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

test('a page with texts isn’t skipped when it loses them on closing', async () => {
  const onContinue = jest.fn();
  const Invitation = ({ navigation }: { navigation: ScreenNavigation }) => {
    useSkipWithoutTexts(navigation.getParam('splash'), onContinue);
    return null;
  };
  const root: Navigator = { kind: 'switch', initial: 'Next', routes: { Invitation, Next: () => null } };
  const reduce = createNavReducer(root);
  const state = createObservable(reduce(undefined, { type: 'start' }));
  const dispatch = (action: NavAction) => state.set(reduce(state.get(), action));
  await render(
    <Provider store={createCoreStore()}>
      <NavigationHost root={root} getState={state.get} subscribe={state.subscribe} dispatch={dispatch} />
    </Provider>,
  );
  await act(async () => dispatch({ type: 'Navigation/NAVIGATE', routeName: 'Invitation', params: { splash } }));
  await act(async () => dispatch({ type: 'Navigation/NAVIGATE', routeName: 'Next' }));
  expect(onContinue).not.toHaveBeenCalled();
});
