import type { Browser, Page } from 'playwright-core';
import { gzipSync } from 'node:zlib';

import { launchChromium, phone } from '../../e2e/chromium.ts';
import { type RunningService, startService } from '../../service/testing.ts';

// Measures the browser build beside an empty app with the same libraries: on a shared machine only ratios hold.

const RUNS = 9;
const SLOWED = 4;

const median = (values: number[]) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)]!;

/** What each app shows once it can be used. */
const ready = {
  app: () =>
    !document.querySelector('[data-testid=splash]') &&
    [...document.querySelectorAll('[role=heading]')].some((each) => each.getAttribute('aria-label')?.startsWith('$')),
  empty: () => [...document.querySelectorAll('[role=heading]')].some((each) => each.textContent === 'Empty'),
};

type AppName = keyof typeof ready;

const openPage = async (browser: Browser, service: RunningService, slowed: number) => {
  const context = await browser.newContext({ viewport: phone });
  const page = await context.newPage();
  // Any page of the service's own that starts no app.
  await page.goto(`${service.url}/dev/mail`);
  const entries = { '@velor:token': service.tokenFor('ada@example.com'), IS_FIRST_APP_INSTALL: 'false' };
  await page.evaluate((items) => void Object.assign(localStorage, items), entries);
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowed });
  return page;
};

const start = async (browser: Browser, service: RunningService, name: AppName) => {
  const page = await openPage(browser, service, SLOWED);
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) scripts.push(response.body());
  });
  await page.goto(service.url, { waitUntil: 'commit' });
  await page.waitForFunction(ready[name], undefined, { polling: 'raf' });
  const time = await page.evaluate(() => performance.now());
  const loaded = await Promise.all(scripts.slice());
  await page.context().close();
  return { time, size: loaded.reduce((sum, body) => sum + gzipSync(body).length, 0) };
};

/** From the press until the total of the account stands on its page, over that of the home. */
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

const browser = await launchChromium();
const app = await startService({ browserApp: 'dist/bench/app' });
const empty = await startService({ browserApp: 'dist/bench/empty' });

const starts = { app: [] as number[], empty: [] as number[] };
const sizes = { app: 0, empty: 0 };
const opened = { first: [] as number[], again: [] as number[] };
for (let run = 0; run < RUNS; run++) {
  for (const [name, service] of Object.entries({ app, empty }) as [AppName, RunningService][]) {
    const { time, size } = await start(browser, service, name);
    starts[name].push(time);
    sizes[name] = size;
  }
  const { first, again } = await openScreens(browser, app);
  opened.first.push(first);
  opened.again.push(again);
}
await browser.close();
await Promise.all([app.stop(), empty.stop()]);

const startTime = { app: median(starts.app), empty: median(starts.empty) };
const ratio = (values: Record<AppName, number>) => values.app / values.empty;
const milliseconds = (time: number) => `${Math.round(time)} ms`;
const kilobytes = (size: number) => `${Math.round(size / 1024)} KB`;

const rows = [
  [
    'start until the home can be used',
    milliseconds(startTime.app),
    milliseconds(startTime.empty),
    ratio(startTime),
    1.5,
  ],
  ['scripts loaded at start, compressed', kilobytes(sizes.app), kilobytes(sizes.empty), ratio(sizes), 1.4],
  ['opening an account, first time', milliseconds(median(opened.first)), '', median(opened.first), 250],
  ['opening an account, again', milliseconds(median(opened.again)), '', median(opened.again), 120],
] as const;

console.table(
  rows.map(([what, measured, emptyApp, value, atMost]) => ({
    what,
    measured,
    'empty app': emptyApp,
    value: Number(value.toFixed(2)),
    'at most': atMost,
    reached: value <= atMost,
  })),
);
