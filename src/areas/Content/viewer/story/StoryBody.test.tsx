import { act, screen } from '@testing-library/react-native';

import { answer } from '../../../../core/testing';
import { getRouteNames } from '../../../../navigation/routeNames';
import type { WebPageProps } from '../../../../platform/WebPage.types';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { StoryBodyScreen } from './StoryBodyScreen';
import { velorHost } from './storyLinks';

getRouteNames.fill(() => new Set(['Home']));

let page: WebPageProps;
const mockPosted: string[] = [];
jest.mock('../../../../platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    const { createElement, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
    useImperativeHandle(props.ref, () => ({ postMessage: (message: string) => void mockPosted.push(message) }), []);
    page = props;
    return createElement('Page', { testID: props.uri });
  },
}));

const STORY = 'https://stories.example/one';
const press = (url: string) => JSON.stringify({ type: 'open_link', url });
const toHome = `https://${velorHost}/VELOR-NATIVE-UI-ACTION/NAVIGATE_TO_SCREEN/Home`;

test('the story is silent while another page covers it, also on its next page', async () => {
  mockPosted.length = 0;
  const { setFocused } = await renderPage(<StoryBodyScreen storyUrl={STORY} onClose={() => {}} />);
  expect(mockPosted).toEqual([]);
  await act(async () => page.onShown?.(STORY));
  await setFocused(false);
  await act(async () => page.onShown?.(undefined));
  await act(async () => page.onShown?.(`${STORY}/2`));
  await setFocused(true);
  expect(mockPosted).toEqual(['unmute', 'mute', 'mute', 'unmute']);
});

test('links lead on in the app for the story alone; what another page asks for is reported once', async () => {
  const calls = answer({ 'POST /error': { success: true } });
  const { opened } = await renderPage(<StoryBodyScreen storyUrl={STORY} onClose={() => {}} />);
  const tell = (data: string, url: string) => act(async () => page.onMessage?.({ data, url }));
  await act(async () => page.onShown?.(STORY));
  await tell(press(toHome), 'https://stories.example');
  expect(opened).toEqual(['Home']);
  await tell(press('https://elsewhere.example/a'), 'https://stories.example');
  expect(screen.getByTestId('https://elsewhere.example/a')).toBeOnTheScreen();

  await act(async () => page.onShown?.('https://elsewhere.example/a'));
  await tell(press(toHome), 'https://elsewhere.example');
  // A message of a frame that has gone elsewhere by itself.
  await tell(press(toHome), 'https://stories.example');
  expect(opened).toEqual(['Home']);
  expect(calls).toHaveLength(1);
});
