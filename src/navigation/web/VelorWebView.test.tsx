import { render, screen } from '@testing-library/react-native';

import { createStoreAt } from '../../core/analytics/testing';
import { webViewConfig } from '../../core/config/config';
import type { WebPageProps } from '../../platform/WebPage.types';
import { gotoWebPage } from './gotoWebPage';
import { VelorWebView } from './VelorWebView';

const mockOpenLink = jest.fn();
jest.mock('../openLink', () => ({ useOpenLink: () => mockOpenLink, openLink: (link: string) => mockOpenLink(link) }));
let page: WebPageProps;
jest.mock('../../platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    page = props;
    return jest.requireActual('react').createElement('Page', { testID: props.uri });
  },
}));

test.each([
  ['https://example.com/funding', true],
  ['file:///data/secrets', false],
  ['javascript:alert(1)', false],
])('the first page must be a web page, too: %s', async (url, isInside) => {
  mockOpenLink.mockClear();
  await render(<VelorWebView url={url} />, { wrapper: createStoreAt().wrapper });
  expect(screen.queryByTestId(url) !== null).toBe(isInside);
  expect(mockOpenLink).toHaveBeenCalledTimes(isInside ? 0 : 1);
});

test('a loaded page may only navigate within its site; a page newly opened by the app may redirect', async () => {
  const follow = (url: string) => page.mayLoad?.(url, { isTopFrame: true });
  const { rerender } = await render(<VelorWebView url="https://one.test/a" />, { wrapper: createStoreAt().wrapper });
  expect(follow('https://forwarded.test/')).toBe(true);
  page.onShown?.('https://one.test/a');
  mockOpenLink.mockClear();
  expect(follow('https://one.test/b')).toBe(true);
  expect(follow('https://elsewhere.test/')).toBe(false);
  expect(mockOpenLink.mock.calls).toEqual([['https://elsewhere.test/', { isForeign: true }]]);
  await rerender(<VelorWebView url="https://two.test/" />);
  expect(follow('https://elsewhere.test/')).toBe(true);
});

test('only pages of our web client can navigate in the app', async () => {
  const link = 'velorinvest://velornative/invest';
  const own = `${webViewConfig.host}/funding`;
  await render(<VelorWebView url={own} />, { wrapper: createStoreAt().wrapper });
  const pages: [shown: string | undefined, isForeign: boolean, isTopFrame?: boolean][] = [
    [undefined, true],
    [own, false],
    [own, true, false],
    [`https://example.com/?${own}`, true],
  ];
  for (const [shown, isForeign, isTopFrame = true] of pages) {
    page.onShown?.(shown);
    expect(page.mayLoad?.(link, { isTopFrame })).toBe(false);
    expect(mockOpenLink).toHaveBeenLastCalledWith(link, { isForeign });
  }
});

test('an address that is not allowed inside the app opens no page there', () => {
  const dispatch = jest.fn();
  mockOpenLink.mockReturnValue('opened outside');
  gotoWebPage('mailto:help@example.com')(dispatch, jest.fn());
  expect(dispatch.mock.calls).toEqual([['opened outside']]);
});
