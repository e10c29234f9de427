import { answer, createCoreStore, makeUser } from '../../../core/testing';
import { user } from '../../../core/user/user';
import type { FeatureAnnouncement } from '../../../core/user/userState';
import {
  exitFeatureAnnouncement,
  exitFeatureAnnouncementByDrawerId,
  featureAnnouncementSelector,
  isCashApyModalAnnouncement,
  isGTMModalAnnouncement,
} from './featureAnnouncement';

jest.mock('../../../core/analytics/facade');
jest.mock('../../../core/socket/socket');

const launch: FeatureAnnouncement = {
  announcementId: 'launch',
  type: 'Announcement/Drawer',
  announcementDrawerId: 'TREASURY_GTM',
};
const summary: FeatureAnnouncement = { ...launch, announcementId: 'summary', announcementDrawerId: 'MONTHLY' };
const record = (featureAnnouncement: FeatureAnnouncement | null) => ({
  success: true,
  user: makeUser({ featureAnnouncement }),
});

const settled = () => new Promise((resolve) => setTimeout(resolve));

const start = async () => {
  const answers: Parameters<typeof answer>[0] = { 'GET /user': record(launch) };
  const seen = (announcementId: string) => `POST /user/feaure-announcement/${announcementId}`;
  const calls = answer(answers);
  const store = createCoreStore();
  const reload = () => store.dispatch(user.fetchUser({ onlyFetch: true }));
  await reload();
  const current = () => featureAnnouncementSelector(store.getState())?.announcementId;
  const marked = () => calls.map(({ call }) => call).filter((call) => call.startsWith('POST /user/'));
  return { ...store, reload, current, marked, seen, answer: (more: typeof answers) => answer({ ...answers, ...more }) };
};

test('the announcement of a notification comes first, and ends together with that of the record', async () => {
  const { dispatch, current, marked, seen } = await start();
  dispatch(user.setPushNotificationFeatureAnnouncement(summary));
  expect(current()).toBe('summary');
  dispatch(exitFeatureAnnouncementByDrawerId('MONTHLY'));
  expect(current()).toBe('summary');
  dispatch(exitFeatureAnnouncement());
  dispatch(exitFeatureAnnouncement());
  expect(current()).toBeUndefined();
  await settled();
  expect(marked()).toEqual([seen('summary')]);
});

test('a closed announcement returns only with a record that was requested afterwards', async () => {
  const store = await start();
  let markAsSeen!: (reply: object) => void;
  let sendRecord!: (reply: object) => void;
  store.answer({
    [store.seen('launch')]: new Promise((resolve) => (markAsSeen = resolve)),
    'GET /user': new Promise((resolve) => (sendRecord = resolve)),
  });
  const early = store.reload();
  store.dispatch(exitFeatureAnnouncementByDrawerId('TREASURY_GTM'));
  sendRecord(record(launch));
  await early;
  expect(store.current()).toBeUndefined();
  markAsSeen({ success: true });
  await settled();
  await store.reload();
  expect(store.current()).toBe('launch');
});

test('links of announcements must match exactly', () => {
  const linkingTo = (name: string) => ({
    ...launch,
    type: 'Announcement/Url',
    url: `velorinvest://velornative/${name}`,
  });
  expect(isCashApyModalAnnouncement(linkingTo('announcement/cash'))).toBe(true);
  expect(isCashApyModalAnnouncement(linkingTo('announcement/Cash'))).toBe(false);
  expect(isCashApyModalAnnouncement({ ...linkingTo('announcement/cash'), type: 'Announcement/Drawer' })).toBe(false);
  expect(['announcement/gtm', 'announcement/ark', 'gtm'].map(linkingTo).map(isGTMModalAnnouncement)).toEqual([
    true,
    true,
    false,
  ]);
});
