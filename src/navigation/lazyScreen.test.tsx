import { render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createStoreAt } from '../core/analytics/testing';
import { VelorText } from '../design/foundations/text/Text';
import { useActiveNavigationRoutes, useCanGoBack } from '../design/ports';
import { lazyScreen } from './lazyScreen';
import type { ScreenProps } from './router/navigator';

jest.mock('../platform/errorReporter');
beforeAll(() => {
  useCanGoBack.fill(() => false);
  useActiveNavigationRoutes.fill(() => []);
});
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  globalThis.fetch = jest.fn(() => new Promise<never>(() => {}));
});

const navigation = {} as ScreenProps['navigation'];

test('a page whose code fails to load or to render can be tried again', async () => {
  let trouble = 'no connection';
  const Page = () => {
    if (trouble) throw new Error(trouble);
    return <VelorText.BodyOne>The page</VelorText.BodyOne>;
  };
  const Screen = lazyScreen(async () => {
    // Long enough for the page to render without its code.
    await new Promise((resolve) => setTimeout(resolve, 50));
    if (trouble === 'no connection') throw new Error(trouble);
    return { Page };
  }, 'Page');
  const tryAgain = async () => userEvent.press(await screen.findByText('Continue'));

  await render(<Screen navigation={navigation} />, { wrapper: createStoreAt().wrapper });
  await screen.findByText('Something went wrong');
  trouble = 'a fault in the page';
  await tryAgain();
  await screen.findByText('Something went wrong');
  trouble = '';
  await tryAgain();
  expect(await screen.findByText('The page')).toBeOnTheScreen();
});

test('a page whose code loads slowly shows a loading indicator', async () => {
  const { promise, resolve: arrive } = Promise.withResolvers<{ Page: () => null }>();
  const Screen = lazyScreen(() => promise, 'Page');
  await render(<Screen navigation={navigation} />, { wrapper: createStoreAt().wrapper });
  expect(screen.queryByLabelText('Loading')).toBeNull();
  await screen.findByLabelText('Loading');
  arrive({ Page: () => null });
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
});
