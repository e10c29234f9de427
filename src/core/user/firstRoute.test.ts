import { UNKNOWN_ACCOUNT_FLAGS } from '../accounts/constants';
import { goto } from '../navigation/commands';
import * as ports from '../ports';
import { startSession } from '../session';
import { createCoreStore, makeUser } from '../testing';
import { getFirstNavigationAction } from './firstRoute';
import type { FeatureAnnouncement, SavedDeepLink, UserRecord } from './userState';

jest.mock('../analytics/facade');
jest.mock('../socket/socket');

const link: SavedDeepLink = {
  action: goto('Strategy', { strategyKey: 'x' }),
  link: 'velorinvest://velornative/strategy/x',
};
const legal = { version: '2', needsApproval: true, whatsNew: '' };
const announcement = (fields: Partial<FeatureAnnouncement>) => ({
  featureAnnouncement: { announcementId: 'a', type: 'Announcement/Url', url: 'known', ...fields },
});

type Case = { who?: Partial<UserRecord>; isActive?: boolean; isOnboardingForced?: boolean; saved?: SavedDeepLink };

const openFirstRoute = async ({ who, isActive = true, isOnboardingForced = false, saved }: Case) => {
  const store = createCoreStore();
  ports.continueOnboarding.fill(() => goto('OnboardDone'));
  ports.getDeepLinkAction.fill((url) => (url === 'known' ? goto('TreasuryGTM') : null));
  store.dispatch(goto('__Login'));
  const flags = { ...UNKNOWN_ACCOUNT_FLAGS, isActive };
  const action = getFirstNavigationAction(who ? makeUser(who) : null, flags, isOnboardingForced, saved ?? null);
  if (action) store.dispatch(action);
  await new Promise(setImmediate);
  return store.route();
};

test.each<[string, Case, string]>([
  ['nobody is signed in', { saved: link }, '__Login'],
  ['maintenance comes before everything else', { who: { maintenanceMode: true, legal }, saved: link }, 'Maintenance'],
  ['agreements before a link', { who: { legal }, saved: link }, 'LegalAgreements'],
  ['no agreements while onboarding', { who: { legal, state: 'open' } }, '__SignedIn'],
  ['a link before onboarding', { who: {}, isActive: false, isOnboardingForced: true, saved: link }, 'Strategy'],
  ['onboarding after a log-in', { who: {}, isActive: false, isOnboardingForced: true }, 'OnboardDone'],
  ['no onboarding at a later start', { who: {}, isActive: false }, '__SignedIn'],
  ['an announcement with a link', { who: announcement({}) }, 'TreasuryGTM'],
  ['the same announcement only once', { who: announcement({}) }, '__SignedIn'],
  ['an announcement whose link leads nowhere', { who: announcement({ announcementId: 'b', url: '?' }) }, '__SignedIn'],
  ['an announcement shown in a drawer', { who: announcement({ type: 'Announcement/Drawer' }) }, '__SignedIn'],
])('the first route is right: %s', async (_, given, expected) => {
  expect(await openFirstRoute(given)).toBe(expected);
});

test('the next investor on the same phone sees the same announcement', async () => {
  const who = announcement({ announcementId: 'for all' });
  expect(await openFirstRoute({ who })).toBe('TreasuryGTM');
  startSession();
  expect(await openFirstRoute({ who })).toBe('TreasuryGTM');
});

test.each([
  ['a link that opens nothing', () => undefined],
  ['a link that fails', () => Promise.reject(new Error('no such strategy'))],
])('%s leaves the investor at home', async (_, action) => {
  expect(await openFirstRoute({ who: {}, saved: { action, link: 'velorinvest://velornative/x' } })).toBe('__SignedIn');
});

test.each([() => undefined, () => Promise.reject(new Error('no state'))])(
  'onboarding without a next step ends at home',
  async (step) => {
    const store = createCoreStore();
    ports.continueOnboarding.fill(() => step);
    store.dispatch(goto('__Login'));
    store.dispatch(getFirstNavigationAction(makeUser(), UNKNOWN_ACCOUNT_FLAGS, true, null)!);
    await new Promise(setImmediate);
    expect(store.route()).toBe('__SignedIn');
  },
);
