import { gzipSync } from 'node:zlib';

import type { Browser, Page } from 'playwright-core';

import { launchChromium, phone } from '../../e2e/chromium.ts';
import { withLink } from '../../e2e/phone.ts';
import { withSecureStorage } from '../../e2e/secureStorage.ts';
import { type RunningService, startService } from '../../service/testing.ts';

// Compares the browser build with an empty app that has the same libraries. Only ratios are comparable on a shared
// machine.

const RUNS = 9;
const SLOWED = 4;
/** Delay of each response on a phone's network, in milliseconds. */
const LATE = 200;

/** Time at which each app shows its first usable content, or 0 before. */
const ready = {
  app: () =>
    !document.querySelector('[data-testid=splash]') && document.querySelector('[role=heading][aria-label^="$"]')
      ? performance.now()
      : 0,
  empty: () =>
    [...document.querySelectorAll('[role=heading]')].some((each) => each.textContent === 'Empty')
      ? performance.now()
      : 0,
};

const openPage = async (browser: Browser, service: RunningService, slowed: number) => {
  const context = await browser.newContext({ viewport: phone });
  const page = await context.newPage();
  // Any page of the same origin that doesn't start an app.
  await page.goto(`${service.url}/dev/mail`);
  await page.evaluate(() => localStorage.setItem('IS_FIRST_APP_INSTALL', 'false'));
  // The same entries as after an earlier start.
  const entries = { 'velor.token': service.tokenFor('ada@example.com'), 'velor.account': 'A1' };
  for (const entry of Object.entries(entries)) {
    await page.evaluate(withSecureStorage(`await secureStorage.setItem(...${JSON.stringify(entry)})`));
  }
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowed });
  return page;
};

const start = async (browser: Browser, service: RunningService, isReady: () => number) => {
  const page = await openPage(browser, service, SLOWED);
  const scripts = new Map<string, Promise<Buffer>>();
  page.on('response', (response) => {
    if (!response.url().endsWith('.js')) return;
    const body = response.body();
    // Requests that are still pending when the page closes don't count.
    body.catch(() => {});
    scripts.set(response.url(), body);
  });
  await page.goto(service.url, { waitUntil: 'commit' });
  // Measured inside the page, because the browser's debugger is slow on a throttled processor.
  const time = await (await page.waitForFunction(isReady, undefined, { polling: 'raf' })).jsonValue();
  // Later requests prefetch pages that may be opened next.
  const wanted = await page.evaluate(
    (end) => performance.getEntriesByType('resource').flatMap(({ name, startTime }) => (startTime < end ? name : [])),
    time,
  );
  const loaded = await Promise.all([...scripts].flatMap(([url, body]) => (wanted.includes(url) ? [body] : [])));
  await page.context().close();
  return { time, size: loaded.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1024 };
};

/** Number of sequential responses that the start of a returning user waits for. */
const countAnswers = async (browser: Browser, service: RunningService) => {
  const page = await openPage(browser, service, 1);
  const timeStart = async (delay: number) => {
    service.controls.delay = delay;
    await page.goto(service.url, { waitUntil: 'commit' });
    return (await page.waitForFunction(ready.app, undefined, { polling: 'raf' })).jsonValue();
  };
  // The first visit fills the caches.
  await timeStart(0);
  // The debugger's overhead is in both times, so the difference removes it.
  const quick = await timeStart(0);
  const slow = await timeStart(LATE);
  service.controls.delay = 0;
  await page.context().close();
  return (slow - quick) / LATE;
};

/** Number of sequential responses from "Confirm" until the receipt of a deposit. */
const countAnswersToReceipt = async (browser: Browser) => {
  // The cash is enough for one deposit.
  const service = await startService({ browserApp: 'dist/bench/app' });
  const page = await openPage(browser, service, 1);
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  await page.goto(`${service.url}/${withLink('/strategy/corestone')}`);
  await press('Add funds');
  for (const name of ['5', '0', '0', 'Continue']) await press(name);
  await page.getByRole('button', { name: 'Confirm', exact: true }).waitFor();
  service.controls.calls = [];
  service.controls.delay = LATE;
  await press('Confirm');
  await page.getByRole('heading', { name: '$500 investment' }).waitFor();
  await page.context().close();
  await service.stop();
  const afterOf = (call: string) => service.controls.callsOf(call)[0]!.after!;
  return afterOf('TransactionHistory') + 1 - afterOf('Connection');
};

/** Time from pressing an account until its page shows the total above the home page's. */
const timeOpening = async (page: Page) => {
  const row = page.getByRole('button', { name: /^Individual/ });
  const time = await row.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const began = performance.now();
        const look = () => {
          const isThere = document.querySelectorAll('[role=heading][aria-label^="$"]').length > 1;
          requestAnimationFrame(isThere ? () => resolve(performance.now() - began) : look);
        };
        (element as HTMLElement).click();
        look();
      }),
  );
  await page.goBack();
  await page.waitForFunction(() => document.querySelectorAll('[role=heading][aria-label^="$"]').length === 1);
  // Buttons ignore a second press that follows too soon.
  await page.waitForTimeout(1000);
  return time;
};

const openScreens = async (browser: Browser, service: RunningService) => {
  const page = await openPage(browser, service, 1);
  await page.goto(service.url);
  await page.waitForFunction(ready.app);
  const times = { first: await timeOpening(page), again: await timeOpening(page) };
  await page.context().close();
  return times;
};

/** Frames per second while scrolling a long list, and the number of mounted rows there and under another page. */
const scrollList = async (browser: Browser, service: RunningService) => {
  const page = await openPage(browser, service, 1);
  await page.goto(`${service.url}/long-list`);
  const rows = page.getByRole('radio', { includeHidden: true });
  await rows.first().waitFor();
  const frames = await page.getByTestId('list').evaluate(
    (list) =>
      new Promise<number>((resolve) => {
        const began = performance.now();
        let drawn = 0;
        const scroll = (now: number) => {
          if (now - began > 2000) return resolve((drawn * 1000) / (now - began));
          drawn += 1;
          list.scrollTop += 30;
          requestAnimationFrame(scroll);
        };
        requestAnimationFrame(scroll);
      }),
  );
  const mounted = await rows.count();
  await page.getByRole('radio').last().click();
  await page.getByText('Another page').waitFor();
  const covered = await rows.count();
  await page.context().close();
  return { frames, rows: Math.max(mounted, covered) };
};

const browser = await launchChromium();
const app = await startService({ browserApp: 'dist/bench/app' });
const empty = await startService({ browserApp: 'dist/bench/empty' });

const measure = async () => ({
  app: await start(browser, app, ready.app),
  empty: await start(browser, empty, ready.empty),
  answers: await countAnswers(browser, app),
  answersToReceipt: await countAnswersToReceipt(browser),
  opening: await openScreens(browser, app),
  list: await scrollList(browser, empty),
});
type Run = Awaited<ReturnType<typeof measure>>;

const runs: Run[] = [];
for (let run = 0; run < RUNS; run++) runs.push(await measure());
await browser.close();
await Promise.all([app.stop(), empty.stop()]);

const median = (pick: (run: Run) => number) => runs.map(pick).sort((one, other) => one - other)[RUNS >> 1]!;
const beside = (figure: 'time' | 'size', unit: string) => {
  const own = median(({ app: { [figure]: value } }) => value);
  const other = median(({ empty: { [figure]: value } }) => value);
  return { measured: `${Math.round(own)} ${unit}`, 'empty app': `${Math.round(other)} ${unit}`, value: own / other };
};

const figures = [
  { what: 'start until the home can be used', ...beside('time', 'ms'), 'at most': 2 },
  { what: 'answers that the start waits for', value: median(({ answers }) => answers), 'at most': 2.3 },
  {
    what: 'answers from "Confirm" until the receipt',
    value: median(({ answersToReceipt }) => answersToReceipt),
    'at most': 3,
  },
  { what: 'scripts loaded at start, compressed', ...beside('size', 'KB'), 'at most': 1.5 },
  { what: 'opening an account, first time, ms', value: median(({ opening }) => opening.first), 'at most': 250 },
  { what: 'opening an account, again, ms', value: median(({ opening }) => opening.again), 'at most': 120 },
  { what: 'scrolling 1,000 rows, frames a second', value: median(({ list }) => list.frames), 'at least': 50 },
  { what: 'rows that exist meanwhile and under a page', value: median(({ list }) => list.rows), 'at most': 60 },
];

console.table(
  figures.map((figure) => {
    const {
      value,
      'at most': atMost = Infinity,
      'at least': atLeast = 0,
    } = figure as { value: number; 'at most'?: number; 'at least'?: number };
    return { ...figure, value: Number(value.toFixed(2)), reached: value <= atMost && value >= atLeast };
  }),
);
