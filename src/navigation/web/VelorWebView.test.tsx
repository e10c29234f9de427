import { render, screen } from '@testing-library/react-native';

import { createStoreAt } from '../../core/analytics/testing';
import { VelorWebView } from './VelorWebView';

const mockOpenLink = jest.fn();
jest.mock('../openLink', () => ({ useOpenLink: () => mockOpenLink }));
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
