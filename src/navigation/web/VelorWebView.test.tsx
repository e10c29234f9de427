import { render, screen } from '@testing-library/react-native';

import { createStoreAt } from '../../core/analytics/testing';
import { gotoWebPage } from './gotoWebPage';
import { VelorWebView } from './VelorWebView';

const mockOpenLink = jest.fn();
jest.mock('../openLink', () => ({ useOpenLink: () => mockOpenLink, openLink: (link: string) => mockOpenLink(link) }));
jest.mock('../../platform/WebPage', () => ({
  WebPage: ({ uri }: { uri: string }) => jest.requireActual('react').createElement('Page', { testID: uri }),
}));

test.each([
  ['https://example.com/funding', true],
  ['file:///data/secrets', false],
  ['javascript:alert(1)', false],
])('the first page too is only one of the web: %s', async (url, isInside) => {
  mockOpenLink.mockClear();
  await render(<VelorWebView url={url} />, { wrapper: createStoreAt().wrapper });
  expect(screen.queryByTestId(url) !== null).toBe(isInside);
  expect(mockOpenLink).toHaveBeenCalledTimes(isInside ? 0 : 1);
});

test('what may not be shown inside the app opens no page there', () => {
  const dispatch = jest.fn();
  mockOpenLink.mockReturnValue('opened outside');
  gotoWebPage('mailto:help@example.com')(dispatch, jest.fn());
  expect(dispatch.mock.calls).toEqual([['opened outside']]);
});
