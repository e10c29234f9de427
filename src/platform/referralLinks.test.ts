import { linkParams } from './linkParams';
import { storage } from './storage';

const LAUNCH = 'velorinvest://velornative/inbox';

/** Links followed after a start, including one tapped before the sign-in. */
const start = async (tapped?: string, state = 'active') => {
  const followed: unknown[] = [];
  let tap!: (event: { url: string }) => void;
  const Linking = {
    getInitialURL: async () => LAUNCH,
    addEventListener: (_: string, listener: typeof tap) => void (tap = listener),
  };
  const listeners: ((state: string) => void)[] = [];
  const AppState = {
    currentState: state,
    addEventListener: (_: string, listener: (typeof listeners)[0]) => {
      listeners.push(listener);
      return { remove: () => listeners.splice(listeners.indexOf(listener), 1) };
    },
  };
  jest.resetModules();
  jest.doMock('react-native', () => ({ Linking, AppState }));
  jest.doMock('./storage', () => ({ storage }));
  const { referralLinks } = require('./referralLinks') as typeof import('./referralLinks');
  referralLinks.listen();
  if (tapped) tap({ url: tapped });
  referralLinks.subscribe(({ params }) => followed.push(params?.['+non_branch_link']));
  await new Promise(setImmediate);
  const enter = (next: string) => [...listeners].forEach((listener) => listener(next));
  return { followed, enter, launch: require('./launchLink') as typeof import('./launchLink') };
};

test.each(['background', 'inactive'])(
  'a link that reaches the app in the state %s waits until it is active',
  async (state) => {
    const { followed, enter } = await start('velorinvest://velornative/account', state);
    enter('background');
    expect(followed).toEqual([LAUNCH]);
    enter('active');
    enter('active');
    expect(followed).toEqual([LAUNCH, 'velorinvest://velornative/account']);
  },
);

test('a link waits for the log-in, and a restart does not follow the launch link again', async () => {
  expect((await start('velorinvest://velornative/account')).followed).toEqual(['velorinvest://velornative/account']);
  const { followed, launch } = await start();
  expect(followed).toEqual([LAUNCH]);
  await launch.rememberLaunchLink();
  expect((await start()).followed).toEqual([]);
  expect((await start()).followed).toEqual([LAUNCH]);
});

const verify = 'velorinvest://velornative/user/verify';
const email = 'a+b@example.com';
test.each([
  [
    `${verify}?email=a%2Bb%40example.com&token=x=y`,
    { '+non_branch_link': `${verify}?email=a%2Bb%40example.com&token=x=y`, email, token: 'x=y' },
  ],
  [
    `${verify}?%24deeplink_path=/inbox&%2Bnon_branch_link=z`,
    { '+non_branch_link': `${verify}?%24deeplink_path=/inbox&%2Bnon_branch_link=z`, $deeplink_path: '/inbox' },
  ],
  [
    `https://share.example/a?%24deeplink_path=${encodeURIComponent(verify)}&email=a%2Bb%40example.com&%2Bnon_branch_link=z`,
    { $deeplink_path: verify, email },
  ],
  ['https://share.example/a?x=%zz#y=1', { '+non_branch_link': 'https://share.example/a?x=%zz#y=1', x: '%zz' }],
])('the data of %s is read', (link, params) => expect({ ...linkParams(link) }).toEqual(params));
