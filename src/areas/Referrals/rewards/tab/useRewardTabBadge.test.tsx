/*
 * Checks when the "new rewards" badge shows, with the rewards drawn up to twice: in a tab that is
 * hidden and on a page in front. Both share one badge provider, so what happens on the page has to
 * reach the dot that belongs to the tab.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { render } from '../../../../design/testing/render';
import { BadgeContextProvider, useBadges } from '../../../../design/widgets/badges/badgeContext';
import { ScreenContext } from '../../../../navigation/host/ScreenHost';
import type { ScreenNavigation } from '../../../../navigation/router/navigator';
import { storage } from '../../../../platform/storage';
import { useRewardTabBadge } from './useRewardTabBadge';

/**
 * Stands in for the navigation of a screen: the focus never changes, and listeners are accepted
 * but never called.
 */
const pageThatIs = (isFocused: boolean) =>
  ({ isFocused: () => isFocused, addListener: () => () => {} }) as unknown as ScreenNavigation;
const hidden = pageThatIs(false);
const inFront = pageThatIs(true);

const onDraw = jest.fn();

const Rewards = () => {
  useRewardTabBadge();
  onDraw();
  // Turns an endless loop of badge updates and renders into a plain failure instead of a test that
  // hangs.
  if (onDraw.mock.calls.length > 50) throw new Error('The component re-renders endlessly');
  return null;
};

const Dot = () => useBadges().active.has('new-rewards') && <VelorText.BodyOne>Something new</VelorText.BodyOne>;

/**
 * The tab stays mounted in both states, as it would behind an opened page.
 */
const draw = (isPageOpen: boolean) => (
  <BadgeContextProvider>
    <Dot />
    <ScreenContext value={hidden}>
      <Rewards />
    </ScreenContext>
    {isPageOpen && (
      <ScreenContext value={inFront}>
        <Rewards />
      </ScreenContext>
    )}
  </BadgeContextProvider>
);

// The stored mark that the badge was seen would otherwise carry over from one test to the next.
beforeEach(async () => {
  onDraw.mockClear();
  await storage.removeItem('did-see-reward-tab-badge');
});

test('the badge of the tab disappears once the rewards were opened on another page', async () => {
  const { rerender } = await render(draw(false));
  expect(await screen.findByText('Something new')).toBeOnTheScreen();
  // Rerendering keeps the provider and its state, so the badge has to be removed, not merely never
  // added.
  await rerender(draw(true));
  await waitFor(() => expect(screen.queryByText('Something new')).toBeNull());
});

test('the badge is not shown if the app starts on the rewards page', async () => {
  await render(draw(true));
  // Lets asynchronous work finish first. Without this, the test could pass just because the badge
  // had not appeared yet.
  await act(async () => {});
  expect(screen.queryByText('Something new')).toBeNull();
});
