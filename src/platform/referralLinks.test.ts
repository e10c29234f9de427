import { storage } from './storage';

const LAUNCH = 'velorinvest://velornative/inbox';

/** The links that are followed after a start of the code, with one that is tapped before anybody is signed in. */
const start = async (tapped?: string) => {
  const followed: unknown[] = [];
  let tap!: (event: { url: string }) => void;
  const Linking = {
    getInitialURL: async () => LAUNCH,
    addEventListener: (_: string, listener: typeof tap) => void (tap = listener),
  };
  jest.resetModules();
  jest.doMock('react-native', () => ({ Linking }));
  jest.doMock('./storage', () => ({ storage }));
  const { referralLinks } = require('./referralLinks') as typeof import('./referralLinks');
  referralLinks.listen();
  if (tapped) tap({ url: tapped });
  referralLinks.subscribe(({ params }) => followed.push(params?.['+non_branch_link']));
  await new Promise(setImmediate);
  return { followed, launch: require('./launchLink') as typeof import('./launchLink') };
};

test('a link waits for the log-in, and a restart does not follow the launch link again', async () => {
  expect((await start('velorinvest://velornative/account')).followed).toEqual(['velorinvest://velornative/account']);
  const { followed, launch } = await start();
  expect(followed).toEqual([LAUNCH]);
  await launch.rememberLaunchLink();
  expect((await start()).followed).toEqual([]);
  expect((await start()).followed).toEqual([LAUNCH]);
});
