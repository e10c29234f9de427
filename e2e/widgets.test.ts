import type { Page } from 'playwright-core';

import { inApp } from './browser';
import { focused } from './elements';

const onWidget = (path: string, run: (page: Page) => Promise<void>) => inApp(run, { path: `gallery/${path}` });

describe.each(['vdl', 'fendo'])('in the %s look', (look) => {
  test(
    'a form can be completed with the keyboard alone',
    onWidget(`inputs?only=Form&look=${look}`, async (page) => {
      await focused(page.getByLabel('Full name')).waitFor();
      await page.keyboard.type('Ada Byron');
      await page.keyboard.press('Enter');
      await focused(page.getByLabel('Birthday')).waitFor();
      await page.keyboard.type('12/10/1990');
      await page.keyboard.press('Enter');
      await page.getByText('Sent', { exact: true }).waitFor();
      expect(await page.getByLabel('Full name').inputValue()).toBe('Ada Byron');
      expect(await page.getByLabel('Birthday').inputValue()).toBe('12/10/1990');
    }),
  );
});

test(
  'a drawer opens and closes with the keyboard alone, and closes on a press beside it',
  onWidget('drawer', async (page) => {
    const opener = page.getByRole('button', { name: 'Open standard' });
    const drawer = page.getByRole('dialog', { name: 'What it costs' });
    const isClosed = async () => {
      await drawer.waitFor({ state: 'detached' });
      // Two presses within a short time count as one.
      await page.clock.runFor(500);
    };

    await opener.focus();
    await page.keyboard.press('Enter');
    await focused(drawer.getByRole('button', { name: 'Close' })).waitFor();
    await page.keyboard.press('Enter');
    await isClosed();
    await focused(opener).waitFor();

    await page.keyboard.press('Enter');
    await drawer.waitFor();
    await page.keyboard.press('Escape');
    await isClosed();

    await opener.click();
    await drawer.waitFor();
    await page.mouse.click(195, 400);
    await isClosed();
    expect(await drawer.count()).toBe(0);
  }),
);

test(
  'a carousel reports the card at which it stops',
  onWidget('carousel?only=Whole', async (page) => {
    await page.getByText('More about Cash').waitFor();
    await page.getByText('Cash', { exact: true }).hover();
    await page.mouse.wheel(300, 0);
    await page.getByText('More about Bonds').waitFor();
    expect(await page.getByLabel('2 of 3').isVisible()).toBe(true);
  }),
);

test(
  'a tab can be selected by press or swipe',
  onWidget('tabs?only=Fixed', async (page) => {
    const shows = (text: string) =>
      page.waitForFunction((text) => {
        const scene = [...document.querySelectorAll('div')].findLast((element) => element.textContent === text);
        return scene && Math.abs(scene.getBoundingClientRect().x) < 30;
      }, text);
    await page.getByRole('tab', { name: 'Answers' }).click();
    await shows('All about answers');
    await page.getByText('All about answers').hover();
    await page.mouse.wheel(-300, 0);
    await shows('All about questions');
    await page.getByRole('tab', { name: 'Questions', selected: true }).waitFor();
    expect(await page.getByRole('tab', { selected: true }).count()).toBe(1);
  }),
);

test(
  'placeholders pulse in a browser animation, which reduced motion stops',
  onWidget('loading?only=Boxes', async (page) => {
    const pulsing = await page.waitForFunction(
      () => (document.getAnimations()[0]?.effect as KeyframeEffect | undefined)?.target,
    );
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.waitForFunction(() => document.getAnimations().length === 0);
    expect(await pulsing.evaluate((box) => box && getComputedStyle(box).opacity)).toBe('1');
  }),
);

test(
  'long texts stay within the margins on the narrowest phone',
  onWidget('longtexts', async (page) => {
    await page.setViewportSize({ width: 320, height: 844 });
    await page.getByText('Open a long explanation').waitFor();
    const runsOff = await page.evaluate(() =>
      [...document.querySelectorAll('[dir=auto], [role=button]')]
        .filter((element) => element.getBoundingClientRect().right > 301)
        .map(({ textContent }) => textContent),
    );
    expect(runsOff).toEqual([]);
  }),
);
