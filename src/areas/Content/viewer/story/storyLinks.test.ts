/*
 * Checks how addresses in a story are read as app actions, and what is done with them. The first
 * two tables cover the parser, which gives either an action or a reason. The others cover
 * `decideStoryLink`, whose answer for the same link depends on the page that is shown and on the
 * frame.
 */
import { getRouteNames } from '../../../../navigation/routeNames';
import { decideStoryLink, isStoryUiActionUrl, parseStoryUiActionUrl, velorHost } from './storyLinks';

getRouteNames.fill(() => new Set(['Home']));

/**
 * The path after the marker is an action type followed by an id.
 */
const link = (path: string) => `https://${velorHost}/VELOR-NATIVE-UI-ACTION/${path}`;
const STORY = 'https://stories.example/one';

// Parameters stay text and the last of a repeated name wins: `tab=x&tab=y&flag=false` gives "y"
// and the string "false". The marker may also stand deeper in the path.
test.each([
  [link('NAVIGATE_TO_SCREEN/Home'), { destination: { screenId: 'Home', params: undefined } }],
  [link('NAVIGATE_TO_SCREEN/Home?tab=x&tab=y&flag=false'), { destination: { params: { tab: 'y', flag: 'false' } } }],
  [link('CUSTOM/NAVIGATE_DEPOSIT?a=1'), { __typename: 'CustomUiAction', customActionId: 'NAVIGATE_DEPOSIT' }],
  [`https://${velorHost}/story/VELOR-NATIVE-UI-ACTION/DO_NOTHING/x`, { __typename: 'DoNothingUiAction' }],
])('%s is an action', (address, action) => {
  expect(isStoryUiActionUrl(address)).toBe(true);
  expect(parseStoryUiActionUrl(address).action).toMatchObject(action);
});

// `toString` exists on every plain object, so it catches a lookup that accepts inherited names.
// `A/B/C` shows that the last slash separates type and id, which makes the type `A/B`.
test.each([
  [link('NAVIGATE_TO_SCREEN/Home/'), 'Got invalid action from storyUiActionUrl'],
  [link('CUSTOM/toString'), 'to be a valid CUSTOM action'],
  [link('OPEN_DRAWER/x'), 'got unsupported actionType "OPEN_DRAWER", expected one of "CUSTOM,DO_NOTHING,'],
  [link('A/B/C'), 'got unknown actionType "A/B"'],
  [link('DO_NOTHING'), 'expected pathname matching "/VELOR-NATIVE-UI-ACTION/(.+)/(.+)"'],
])('%s is not an action, with a reason', (address, reason) => {
  const parsed = parseStoryUiActionUrl(address);
  expect(parsed.action).toBeUndefined();
  expect(parsed.reason?.message).toContain(reason);
});

const action = link('CUSTOM/NAVIGATE_DEPOSIT');
/**
 * A story that has moved on to its second page. The rows below change one field of it, or leave
 * out both pages.
 */
const own = { requested: STORY, shown: `${STORY}/2`, first: STORY, isTopFrame: true };

// While `shown` is undefined, it isn't known which page a link belongs to, so the action is
// refused.
test.each([
  ['its own page', own, 'run'],
  ['a page of the service', { ...own, shown: `https://${velorHost}/a` }, 'run'],
  ['a foreign page', { ...own, shown: 'https://elsewhere.example/' }, 'refuse'],
  ['a frame in the page', { ...own, isTopFrame: false }, 'refuse'],
  ['a page that is still loading', { ...own, shown: undefined }, 'refuse'],
  ['nobody yet', { requested: STORY, isTopFrame: true }, 'refuse'],
])('an action is accepted only from the story itself: %s', (_, source, kind) => {
  expect(decideStoryLink(action, source).kind).toBe(kind);
});

// The story itself follows all of these. With port 8443 the host is a different one, so the
// address loads as a plain page and runs no action. The ignored ones can't be parsed as addresses.
test.each([
  [`${STORY}/3`, 'load'],
  ['https://elsewhere.example/a', 'open outside'],
  [`https://${velorHost}:8443/VELOR-NATIVE-UI-ACTION/CUSTOM/NAVIGATE_DEPOSIT`, 'load'],
  ['mailto:help@velor.example', 'open outside'],
  ['file:///data/secrets', 'open outside'],
  ['https://', 'ignore'],
  ['no address', 'ignore'],
])('a link to %s: %s', (address, kind) => {
  expect(decideStoryLink(address, own).kind).toBe(kind);
});

// The link opens outside in each case; only the `isForeign` flag depends on who follows it.
test.each([
  ['the story', own, false],
  ['a page that it led to', { ...own, shown: 'https://elsewhere.example/' }, true],
  ['nobody yet', { requested: STORY, isTopFrame: true }, true],
])('a link into the app is foreign unless the story itself follows it: %s', (_, source, isForeign) => {
  expect(decideStoryLink('velorinvest://velornative/invest', source)).toEqual({ kind: 'open outside', isForeign });
});
