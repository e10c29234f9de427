import { createBackend } from '../backend';
import { runQuery } from '../testing';

const open = (signedInAs: string) => {
  const backend = createBackend();
  return { ...backend, run: (source: string) => runQuery(source, signedInAs, backend) };
};

test('clients get the blended home, others the sections of the service', async () => {
  const home = '{ uiHomeScreen { fallback sections { sectionId } } }';
  expect((await open('ada@example.com').run(home)).uiHomeScreen).toEqual({ fallback: true, sections: [] });
  const { uiHomeScreen } = await open('nia@example.com').run(home);
  expect(uiHomeScreen.fallback).toBe(false);
  expect(uiHomeScreen.sections).toHaveLength(4);
});

test.each([
  ['a recurring transfer', ['yieldbox-home-banner', 'market-week-11']],
  ['none', ['yieldbox-home-banner', 'recurring-home-banner', 'market-week-11']],
  ['none, and accounts on hold', ['yieldbox-home-banner', 'market-week-11']],
])('seen banners and cards make room for the next ones (recurring transfers: %s)', async (habit, expected) => {
  const { run, world, findInvestor } = open('ada@example.com');
  if (habit.startsWith('none')) world.recurring = [];
  if (habit.endsWith('on hold')) findInvestor('ada@example.com')!.restrictions = [{ type: 'locked', reason: 'review' }];
  const look = async () => {
    const { user, uiHomeScreen } = await run(`{
      user { appConfig { homeBanner { bannerId enabled } } }
      uiHomeScreen { nativeBlendedHome { ui { contentCard { contentId } } } } }`);
    return [user.appConfig.homeBanner.bannerId, uiHomeScreen.nativeBlendedHome.ui.contentCard?.contentId];
  };
  const see = (id: string) => run(`mutation { setPromptAsSeen(promptId: "${id}") { success } }`);
  // One at a time: cards appear only without a banner.
  const shown: string[] = [];
  for (let [banner, card] = await look(); banner || card; [banner, card] = await look()) {
    expect([banner, card].filter(Boolean)).toHaveLength(1);
    shown.push(banner || card);
    await see(banner || card);
  }
  expect(shown).toEqual(expected);
});

test('the banner for recurring deposits stays after a press, until one is set up', async () => {
  const { run, world, findInvestor } = open('gwen@example.com');
  findInvestor('gwen@example.com')!.seen.push('yieldbox-home-banner');
  const look = async () => {
    const { user } = await run(
      '{ user { appConfig { homeBanner { bannerId native { action { promptSeenEvent { promptId } } } } } } }',
    );
    return user.appConfig.homeBanner;
  };
  expect(await look()).toEqual({ bannerId: 'recurring-home-banner', native: { action: { promptSeenEvent: null } } });
  const { accountId } = world.accounts.find(({ userId }) => userId === 'gwen')!;
  world.recurring.push({ ...world.recurring[0]!, id: 'weekly', accountId });
  expect(await look()).toEqual({ bannerId: '', native: null });
});

test('enabling Yieldbox renames cash and removes its banner', async () => {
  const { run } = open('ada@example.com');
  await run(`mutation { updateUserInfoForYieldbox(input: { currentAddressIsValid: yes, preTaxIncome: 90000,
    taxFilingStatus: single }) { preTaxIncome } }`);
  await run('mutation { setYieldboxEnabled(input: { yieldboxEnabled: true }) { yieldboxEnabled } }');
  const { user } = await run(`{ user { settings { yieldboxEnabled } appConfig { homeBanner { bannerId } }
    accounts { accountCapital { strategyCapital { strategyKey info { displayName } } } } } }`);
  expect(user.settings.yieldboxEnabled).toBe(true);
  expect(user.appConfig.homeBanner.bannerId).not.toBe('yieldbox-home-banner');
  expect(user.accounts[0].accountCapital.strategyCapital[0]).toEqual({
    strategyKey: 'cash',
    info: { displayName: 'Yieldbox' },
  });
});
