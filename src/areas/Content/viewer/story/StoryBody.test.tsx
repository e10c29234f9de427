/*
 * Tests the story screen with `WebPage` replaced by a mock that keeps its latest props in `page`
 * and collects messages in `mockPosted`. The tests play the part of the platform: they call
 * `onShown` and `mayLoad` themselves, then check messages, opened screens and error reports.
 */
import { act, screen } from '@testing-library/react-native';

import { settings } from '../../../../core/config/settings';
import { answer } from '../../../../core/testing';
import { getRouteNames } from '../../../../navigation/routeNames';
import type { WebPageProps } from '../../../../platform/WebPage.types';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { StoryBodyScreen } from './StoryBodyScreen';
import { velorHost } from './storyLinks';

getRouteNames.fill(() => new Set(['Home']));

let page: WebPageProps;
/**
 * Jest hoists `jest.mock` above this line and refuses a factory that reads outer variables, unless
 * their names start with `mock`.
 */
const mockPosted: string[] = [];
jest.mock('../../../../platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    const { createElement, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
    // Fills the ref with a handle, so that what the mute hook posts ends up in `mockPosted`.
    useImperativeHandle(props.ref, () => ({ postMessage: (message: string) => void mockPosted.push(message) }), []);
    // Replaced on each render, so the tests call the current callbacks and not outdated ones.
    page = props;
    return createElement('Page', { testID: props.uri });
  },
}));

const STORY = 'https://stories.example/one';
const toHome = `https://${velorHost}/VELOR-NATIVE-UI-ACTION/NAVIGATE_TO_SCREEN/Home`;

test('the story is muted while another page covers it, also after it loads its next page', async () => {
  mockPosted.length = 0;
  const { setFocused } = await renderPage(<StoryBodyScreen storyUrl={STORY} onClose={() => {}} />);
  expect(mockPosted).toEqual([]);
  await act(async () => page.onShown?.(STORY));
  await setFocused(false);
  await act(async () => page.onShown?.(undefined));
  await act(async () => page.onShown?.(`${STORY}/2`));
  await setFocused(true);
  // In order: the first load, the loss of focus, the second page loaded while covered, and the
  // return. The start of the second load sends nothing.
  expect(mockPosted).toEqual(['unmute', 'mute', 'mute', 'unmute']);
});

test('only the story’s own links run app actions, and each attempt of another page is reported once', async () => {
  const calls = answer({ 'POST /error': { success: true } });
  const { opened } = await renderPage(<StoryBodyScreen storyUrl={STORY} onClose={() => {}} />);
  // Returns the answer of `mayLoad`, with the state changes and actions that it causes settled by
  // `act`.
  const followLink = async (url: string) => {
    let loads: boolean | undefined;
    await act(async () => {
      loads = page.mayLoad?.(url, { isTopFrame: true });
    });
    return loads;
  };
  await act(async () => page.onShown?.(STORY));
  expect(await followLink(toHome)).toBe(false);
  expect(opened).toEqual(['Home']);

  const other = `${settings.sites.helpCentre}/a`;
  expect(await followLink(other)).toBe(true);
  await act(async () => page.onShown?.(undefined));
  await followLink(toHome);
  await act(async () => page.onShown?.(other));
  await followLink(toHome);
  expect(opened).toEqual(['Home']);
  // One report for each refused attempt: the first while the other page was loading, the second
  // after it was shown.
  expect(calls).toHaveLength(2);
});

test('an address that is not a web page is not shown', async () => {
  await renderPage(<StoryBodyScreen storyUrl="file:///data/secrets" onClose={() => {}} />);
  // The mock uses the address as its test id, so no match means that no `WebPage` was rendered.
  expect(screen.queryByTestId('file:///data/secrets')).toBeNull();
});
