import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { resetApp } from '../core/store/appReset';
import { createCoreStore, makeUser } from '../core/testing';
import { useUser } from '../core/user/selectors';
import { user } from '../core/user/user';
import { VelorText } from '../design/foundations/text/Text';
import { NavigationHost } from './host/NavigationHost';
import { createNavReducer } from './router/createNavReducer';
import type { Navigator } from './router/navigator';
import { WithUser } from './WithUser';

jest.mock('../core/socket/socket');
jest.mock('../platform/errorReporter');

const Page = () => <VelorText.BodyOne>{useUser()!.userId}</VelorText.BodyOne>;
const signedIn: Navigator = { kind: 'stack', initial: 'Home', routes: { Home: Page }, frame: WithUser };
const root: Navigator = { kind: 'switch', initial: 'SignedIn', routes: { SignedIn: signedIn } };

test('a log-out removes pages before they render without a user', async () => {
  const store = createCoreStore();
  store.dispatch(user.setState('user', makeUser()));
  const state = createNavReducer(root)(undefined, { type: 'start' });
  await render(
    <Provider store={store}>
      <NavigationHost root={root} getState={() => state} dispatch={() => {}} subscribe={() => () => {}} />
    </Provider>,
  );
  expect(screen.getByText('ada')).toBeOnTheScreen();
  await act(async () => store.dispatch(resetApp()));
  expect(screen.queryByText('ada')).toBeNull();
});
