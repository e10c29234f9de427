import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { setGeneralAccountId } from '../../../core/accounts/currentState';
import { gotoByName } from '../../../core/navigation/commands';
import { answer } from '../../../core/testing';
import { getLinkMatchers } from '../../../navigation/links/router';
import { renderHome } from '../testing';
import { AccountBalanceScreen } from './AccountBalanceScreen';
import { callToAction } from './callToAction';
import { CTALanding } from './CTALanding';

getLinkMatchers.fill(() => [({ route }) => (route.path === '/invest' ? gotoByName('Invest') : null)]);

const balanceOf = (title: string, infoContent: unknown = null) => ({
  success: true,
  balance: { title, sections: [{ title: 'Cash', rows: [{ title: 'Total', subtitle: '', amount: 12 }] }] },
  infoContent,
});

test('the balance page shows the money of the chosen account only', async () => {
  const first = Promise.withResolvers<object>();
  answer({
    'GET /account/A1/balance': first.promise,
    'GET /account/A2/balance': balanceOf('Roth IRA', { title: 'Why so little?', body: 'Money is on its way.' }),
  });
  const { store } = await renderHome(<AccountBalanceScreen />);
  expect(screen.getByText('Account Details')).toBeOnTheScreen();
  await act(() => store.dispatch(setGeneralAccountId('A1')));
  await act(() => store.dispatch(setGeneralAccountId('A2')));
  expect(await screen.findByText('Roth IRA')).toBeOnTheScreen();

  await act(async () => first.resolve(balanceOf('Individual')));
  expect(screen.getByText('Roth IRA')).toBeOnTheScreen();
  await act(() => store.dispatch(setGeneralAccountId('A3')));
  expect(screen.getByText('Account Details')).toBeOnTheScreen();

  await act(() => store.dispatch(setGeneralAccountId('A2')));
  await userEvent.press(screen.getByRole('button', { name: /information/i }));
  expect(await screen.findByText('Money is on its way.')).toBeOnTheScreen();
});

const details = { title: 'Invest your bonus', body: 'It is waiting.', buttonText: 'Invest' };
const offer = { actionId: 'a1', bannerText: 'Hello', clicked: false, actionUrl: 'velorinvest://velornative/invest' };

const load = async (cta: object) => {
  const calls = answer({ 'GET /user/actions': { success: true, cta }, 'POST /user/actions/a1/clicked': {} });
  const home = await renderHome(<CTALanding />);
  await act(() => home.store.dispatch(callToAction.fetchCTA()));
  return { ...home, posts: () => calls.map(({ call }) => call).filter((call) => call.startsWith('POST /user')) };
};

test('a call to action opens its explanation, which starts it', async () => {
  const { store, opened, posts } = await load({ ...offer, details });
  await act(() => store.dispatch(callToAction.click()));
  await waitFor(() => expect(callToAction.isActive(store.getState())).toBe(false));
  expect(opened).toEqual(['cta/landing']);
  await userEvent.press(screen.getByRole('button', { name: 'Invest' }));
  expect(opened).toEqual(['cta/landing', 'Invest']);
  expect(posts()).toEqual(['POST /user/actions/a1/clicked', 'POST /user/actions/a1/complete']);
});

test('a call to action without an explanation starts at once', async () => {
  const { store, opened } = await load(offer);
  expect(screen.getByText('Sorry there was an error')).toBeOnTheScreen();
  await act(() => store.dispatch(callToAction.click()));
  expect(opened).toEqual(['Invest']);
});

test('a call to action with an unknown link has no button', async () => {
  await load({ ...offer, details, actionUrl: 'https://elsewhere.example' });
  expect(screen.getByText('It is waiting.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Invest' })).toBeNull();
});
