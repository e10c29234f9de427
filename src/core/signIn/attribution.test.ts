import { storage } from '../../platform/storage';
import * as ports from '../ports';
import { jsonStorage } from '../storage/jsonStorage';
import { answer, createCoreStore } from '../testing';
import { attribution } from './attribution';

jest.mock('../analytics/facade');
jest.mock('../socket/socket');

const link = 'https://links.example/corestone';
const known = { success: true, isAttributionLink: true, attributionLinkId: 'l1', strategyKey: 'corestone' };
const record = { attributionLinkId: 'l1', attributedStrategyKey: 'corestone' };

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  jest.useRealTimers();
  for (const key of ['IS_FIRST_APP_INSTALL', 'ATTRIBUTION_INFO']) await storage.removeItem(key);
});

const startApp = async (reply: object, installLink?: string) => {
  const calls = answer({ 'POST /attribution-links/verify': reply });
  const { dispatch } = createCoreStore();
  const setFlow = jest.fn(() => () => undefined);
  ports.setSpecialOnboardFlow.fill(setFlow);
  ports.getInstallParams.fill(async () => ({ link: installLink }));
  const started = dispatch(attribution.handleAppStart());
  await jest.advanceTimersByTimeAsync(2_000);
  await started;
  return {
    calls: calls.length,
    flows: setFlow.mock.calls.flat(),
    stored: await attribution.getStoredAttributionInfo(),
  };
};

test('the first start after a promotion link begins onboarding for its strategy; the second start does not ask again', async () => {
  const flow = { type: 'Strategy', strategyKey: 'corestone' };
  expect(await startApp(known, link)).toEqual({ calls: 1, flows: [flow], stored: record });
  expect(await startApp(known, link)).toEqual({ calls: 0, flows: [], stored: record });
});

test.each<[string, object, string | undefined]>([
  ['no link', known, undefined],
  ['another kind of link', { ...known, isAttributionLink: false }, link],
  ['a lost connection', new TypeError('Network request failed'), link],
])('after %s, nothing is stored', async (_, reply, installLink) => {
  expect(await startApp(reply, installLink)).toMatchObject({ flows: [], stored: null });
});

test('a sign-up reports the link, and an unreadable record does not stop it', async () => {
  const signUp = async () => {
    const request = { user: { email: 'ada@x.example' } };
    await attribution.augmentSignupRequest(request);
    return request.user;
  };
  await jsonStorage.set('ATTRIBUTION_INFO', record);
  expect(await signUp()).toMatchObject({ attributionLinkId: 'l1' });
  await storage.setItem('ATTRIBUTION_INFO', 'not JSON');
  expect(await signUp()).toEqual({ email: 'ada@x.example' });
});
