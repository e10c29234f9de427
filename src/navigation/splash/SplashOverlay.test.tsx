import { act, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { Provider } from 'react-redux';

import { gotoSplash, hideSplash, selectIsOnSplash } from '../../core/appState/state';
import { useSelector } from '../../core/store/hooks';
import { createCoreStore } from '../../core/testing';
import { VelorText } from '../../design/foundations/text/Text';
import { Drawer } from '../../design/widgets/drawer/Drawer';
import { SplashOverlay } from './SplashOverlay';

jest.mock('../../platform/SplashAnimation', () => ({ SplashAnimation: () => null }));
jest.useFakeTimers();

test('the splash also covers an open drawer', async () => {
  const store = createCoreStore();
  await render(
    <Provider store={store}>
      <SplashOverlay>
        <VelorText.BodyOne>Your accounts</VelorText.BodyOne>
        <Drawer.Short show onDismiss={() => {}}>
          <VelorText.BodyOne>Your balance</VelorText.BodyOne>
        </Drawer.Short>
      </SplashOverlay>
    </Provider>,
  );
  const texts = () => screen.queryAllByText(/^Your/).map((text) => text.children[0]);
  await act(async () => {
    store.dispatch(hideSplash());
    await jest.advanceTimersByTimeAsync(1000);
  });
  expect(texts()).toEqual(['Your accounts', 'Your balance']);
  await act(async () => void store.dispatch(gotoSplash()));
  expect(texts()).toEqual([]);
});

test('the cover fades while the first page renders', async () => {
  const fades = jest.spyOn(Animated, 'timing');
  const store = createCoreStore();
  const fadesBeforeRender: unknown[] = [];
  const FirstPage = () => {
    if (!useSelector(selectIsOnSplash)) fadesBeforeRender.push(fades.mock.lastCall?.[1].toValue);
    return null;
  };
  await render(
    <Provider store={store}>
      <SplashOverlay>
        <FirstPage />
      </SplashOverlay>
    </Provider>,
  );
  await act(async () => store.dispatch(hideSplash()));
  expect(fadesBeforeRender[0]).toBe(0);
});
