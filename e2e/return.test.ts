import { setTimeout } from 'node:timers/promises';

import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';
import { inApp, networkIdle, openApp } from './browser';
import { atHome, button, unlock } from './elements';
import { leaveWhile } from './phone';

const press = (page: Page, name: RegExp) => page.getByRole('button', { name }).last().click();

/** Opens the ways to fund the Roth IRA. Cash is one only when there is some. */
const openFundingOfRothIra = async (page: Page) => {
  await page.getByRole('tab', { name: 'Transfer' }).click();
  await press(page, /^Invest/);
  await press(page, /^Roth IRA/);
};

interface Case {
  email: string;
  hasPin?: boolean;
  prepare?: (service: RunningService) => void;
  /** Steps before leaving the app. They end on the home page. */
  first: (page: Page) => Promise<void>;
  meanwhile: (service: RunningService) => void;
  /** Texts expected after the return, each with the way to its page. */
  pages: [text: string, open?: (page: Page) => Promise<void>][];
}

const ada: Case = {
  email: 'ada@example.com',
  prepare: ({ findInvestor }) => {
    findInvestor('ada@example.com')!.restrictions = [{ type: 'locked', reason: 'Unusual activity' }];
  },
  first: (page) => button(page, 'Back').click(),
  meanwhile: ({ findInvestor, passDays, world }) => {
    findInvestor('ada@example.com')!.restrictions = [];
    world.banks.find(({ id }) => id === 'bank-A1')!.linkStatus = 'authInvalid';
    passDays(5);
  },
  pages: [['Your bank link needs to be updated'], ['Invest From Velor Cash', openFundingOfRothIra]],
};

const omar: Case = {
  email: 'omar@example.com',
  first: (page) => button(page, 'Close').click(),
  meanwhile: ({ findInvestor, passDays }) => {
    for (const document of findInvestor('omar@example.com')!.documents) document.status = 'SUBMITTED';
    passDays(3);
  },
  pages: [['$1,250,000 deposit · Completed']],
};

const openFees = async (page: Page) => {
  await page.getByRole('tab', { name: 'Account' }).click();
  await press(page, /^Fee Summary/);
};

const ben: Case = {
  email: 'ben@example.com',
  first: async (page) => {
    await openFees(page);
    await button(page, 'Close').click();
    await page.getByRole('tab', { name: 'Home' }).click();
  },
  meanwhile: ({ passDays }) => passDays(60),
  pages: [
    ['Our fees go down', openFees],
    ['Fee Summary', (page) => press(page, /^View Portfolio Fee Summary/)],
  ],
};

const textOf = (page: Page) => page.evaluate(() => document.body.innerText);

/** Text of the page once it stops changing. */
const finalTextOf = async (page: Page): Promise<string> => {
  const text = await textOf(page);
  await setTimeout(500);
  return text === (await textOf(page)) ? text : finalTextOf(page);
};

/** Requests that were sent more than once, except those for files and vendors. */
const repeatedOf = ({ controls }: RunningService) => {
  const calls = controls.calls.map(({ name, input }) => `${name} ${JSON.stringify(input)}`);
  return calls.filter((call, place) => !/^(video|other|POST) /.test(call) && calls.indexOf(call) !== place);
};

test.each([
  ['a hold ends, a bank link breaks, money arrives', ada],
  ['the same, behind the lock', { ...ada, hasPin: true }],
  ['documents are approved, and what waited for them is invested', omar],
  ['the same, behind the lock, too', { ...omar, hasPin: true }],
  ['fees that go by the balance', ben],
])('a return to the app shows the same texts as a fresh start: %s', (_, given) =>
  inApp(
    async (page, service) => {
      const enter = async (app: Page) => {
        if (given.hasPin) await unlock(app);
        await atHome(app);
      };
      if (given.hasPin) await unlock(page);
      await given.first(page);
      await atHome(page);
      // Requests that a start sends later would count for the return.
      await networkIdle(page, service);

      const expected: string[] = [];
      await leaveWhile(page, service, async () => {
        given.meanwhile(service);
        const read = async (app: Page) => {
          await enter(app);
          for (const [text, open] of given.pages) {
            await open?.(app);
            await app.getByText(text).last().waitFor();
            expected.push(await finalTextOf(app));
          }
        };
        await openApp(service, read, { signedInAs: given.email });
        service.controls.calls.length = 0;
      });
      await enter(page);
      await finalTextOf(page);
      expect(repeatedOf(service)).toEqual([]);
      for (const [place, [, open]] of given.pages.entries()) {
        await open?.(page);
        expect(await finalTextOf(page)).toBe(expected[place]);
      }
    },
    { signedInAs: given.email, hasPin: given.hasPin, prepare: given.prepare },
  )(),
);
