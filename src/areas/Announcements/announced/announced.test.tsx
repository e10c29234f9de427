/*
 * Tests the announcement drawers through DrawerSplashAnnouncement, from the announcement in the
 * store to the request that marks its end. renderAnnouncement sets up the page, hides the splash
 * and stores an announcement made by generic. The tests then look at the screen, the opened pages,
 * the tracked events and the number of requests. They cover the generic drawer as well as
 * dedicated ones with valid and invalid props.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { analyticsClient } from '../../../core/analytics/testServices';
import { hideSplash, reducer as appState } from '../../../core/appState/state';
import { useScreenFocus } from '../../../core/ports';
import { answer, makeUser } from '../../../core/testing';
import { user } from '../../../core/user/user';
import { type FeatureAnnouncement, setUserState } from '../../../core/user/userState';
import { useNavigation } from '../../../navigation/hooks';
import { getRouteNames } from '../../../navigation/routeNames';
import { renderPage } from '../../../sdui/testing/renderPage';
import { DrawerSplashAnnouncement } from '../shared/DrawerSplashAnnouncement';

// Fees is the only page the tests can navigate to, so the actions below use it as their
// destination.
getRouteNames.fill(() => new Set(['Fees']));
useScreenFocus.fill(useNavigation);

const picture = { assetUri: { default: '/pictures/photo/coins.png' } };

/**
 * The fields come last and can override the defaults. The id is also the last part of the path
 * answered in renderAnnouncement, so the two must stay equal.
 */
const generic = (fields: object): FeatureAnnouncement => ({
  announcementId: 'news',
  type: 'Announcement/Drawer',
  ...fields,
});

const renderAnnouncement = async (announcement: FeatureAnnouncement) => {
  // The path has to match the request exactly as it is spelled here.
  const calls = answer({ 'POST /user/feaure-announcement/news': { success: true } });
  const page = await renderPage(<DrawerSplashAnnouncement />, {
    reducers: { user: user.reducer, appState },
  });
  // The splash must be hidden, because AnnouncedDrawer shows nothing while it is visible.
  await act(async () => {
    page.store.dispatch(hideSplash());
    page.store.dispatch(setUserState('user', makeUser({ featureAnnouncement: announcement })));
  });
  // A function, because the requests are counted when it is called. A number would stay at the
  // value from before the presses.
  const seen = () => calls.filter(({ call }) => call.includes('/feaure-announcement/')).length;
  return { ...page, seen };
};

test('a drawer shows the service’s content without its nulls, and closes when its button opens a page', async () => {
  const { opened, seen, lock } = await renderAnnouncement(
    generic({
      category: 'New',
      header: { type: 'SdUi/MoneyDisplay', label: null, money: 19.996, imageAsset: picture },
      title: 'Better rates',
      body: { type: 'SdUi/BigAnnouncementBody', value: 'From today on.' },
      footer: { type: 'SdUi/ValueList', values: { Yesterday: '3.1 %', Today: '3.3 %' } },
      primaryAction: {
        label: 'See fees',
        action: { __typename: 'NavigateToScreenUiAction', destination: { screenId: 'Fees', params: null } },
      },
      secondaryAction: null,
      analyticsEvent: { eventName: 'rates-arrived', properties: null },
    }),
  );
  for (const text of ['New', 'Better rates', 'From today on.', 'Yesterday', '3.3 %']) {
    expect(await screen.findByText(text)).toBeOnTheScreen();
  }
  // 19.996 rounds up to the next dollar. The pattern finds the outer text by its dollars, and the
  // check then includes the nested cents.
  expect(screen.getByText(/^\$20/)).toHaveTextContent('$20.00');
  // The arrival event must not be sent again when the app is locked and unlocked with the same
  // announcement.
  await lock(true);
  await lock(false);
  const arrivals = analyticsClient.track.mock.calls.filter(([name]) => name === 'rates-arrived');
  expect(arrivals).toHaveLength(1);
  await userEvent.press(await screen.findByText('See fees'));
  // The request follows the press asynchronously, so the count is awaited.
  await waitFor(() => expect(seen()).toBe(1));
  expect(opened).toEqual(['Fees']);
  await waitFor(() => expect(screen.queryByText('Better rates')).toBeNull());
});

test('an external link keeps the drawer open, and a button without an action closes it', async () => {
  const { seen } = await renderAnnouncement(
    generic({
      title: { type: 'SdUi/BigAnnouncementHeadline', value: 'Read all of it' },
      primaryAction: { label: 'Read', action: { __typename: 'NavigateToExternalLinkUiAction' } },
      secondaryAction: { label: 'Later' },
    }),
  );
  await userEvent.press(await screen.findByText('Read'));
  // The drawer is still open here, so the next press can find the other button.
  expect(seen()).toBe(0);
  // Without an action, the press does nothing but dismiss.
  await userEvent.press(screen.getByText('Later'));
  await waitFor(() => expect(seen()).toBe(1));
});

/**
 * The field unknown isn't part of the props, and the drawer must appear in spite of it. Other
 * tests replace single fields to make the props invalid.
 */
const launch = { subtitle: 'S', disclaimer: 'D', listItems: ['One'], maxYieldPercentage: '5.1%', unknown: 1 };

test('a dedicated drawer is visible only while the home is in front', async () => {
  const { setFocused } = await renderAnnouncement(
    generic({ announcementDrawerId: 'TREASURY_GTM', announcementDrawerProps: launch }),
  );
  // This text isn't in the announcement, so it proves that the dedicated drawer was rendered. Its
  // code is loaded on demand, which is why the text is awaited.
  expect(await screen.findByText('Deposit Funds')).toBeOnTheScreen();
  await setFocused(false);
  await waitFor(() => expect(screen.queryByText('Deposit Funds')).toBeNull());
});

// The first case has a number where the yield must be a text. In the second, the null is removed
// before the check, so the schema gets undefined.
test.each([{ ...launch, maxYieldPercentage: 5 }, null])(
  'a dedicated drawer is not shown with invalid props: %j',
  async (announcementDrawerProps) => {
    await renderAnnouncement(
      generic({ announcementDrawerId: 'TREASURY_GTM', announcementDrawerProps, title: 'Generic' }),
    );
    // Absence can't be awaited, so the test gives the lazily loaded drawer some time to appear.
    // The title would reveal a fallback to the generic drawer.
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(screen.queryByText(/Generic|Deposit Funds/)).toBeNull();
  },
);

test('the Yieldbox introduction is tracked once for the same record, and its button opens a page', async () => {
  // The mock is shared by the tests in this file, and views from earlier ones would be counted
  // below.
  analyticsClient.track.mockClear();
  const action = {
    __typename: 'NavigateToScreenUiAction',
    _actionType: 'NAVIGATE_TO_SCREEN',
    destination: { screenId: 'Fees', params: { unknown: 1 } },
    analyticsEvent: { eventName: 'learn-more', properties: { unknown: 1 } },
  };
  const { lock, opened, openedWith, seen } = await renderAnnouncement(
    generic({
      announcementDrawerId: 'yieldbox-gtm',
      announcementDrawerProps: {
        title: 'New',
        subtitle: 'S',
        orbSubtitle: 'O',
        maxYield: '4%',
        disclaimer: 'D',
        primaryCta: { text: 'Learn', action },
        secondaryCta: { text: 'Later' },
      },
    }),
  );
  await screen.findByText('Learn');
  // Locking and unlocking shows the same record again, which must not count as a second view.
  await lock(true);
  await lock(false);
  await userEvent.press(await screen.findByText('Learn'));
  await waitFor(() => expect(seen()).toBe(1));
  // The page opens once, and the parameter it doesn't know is dropped.
  expect([opened, openedWith]).toEqual([['Fees'], [{}]]);
  const names = analyticsClient.track.mock.calls.map(([name]) => name);
  expect(names.filter((name) => name === 'view_content--view')).toHaveLength(1);
});
