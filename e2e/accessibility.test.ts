import axe, { type AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

import { missingBuiltIns, removeBuiltIns } from '../phones/missingBuiltIns';
import { inApp, uncovered } from './browser';
import { field } from './elements';
import { type UserActions, journeys } from './journeys';
import { followLink } from './phone';

const pressable = ['button', 'link', 'radio', 'tab'] as const;

const userOf = (page: Page): UserActions => ({
  press: (name) =>
    pressable
      .map((role) => page.getByRole(role, { name, exact: true }))
      .reduce((all, others) => all.or(others))
      .last()
      .click(),
  type: (name, text) => field(page, name).last().fill(text),
  follow: (path) => followLink(page, path),
});

/** Drawing the pictures would take the service longer than the rest of the test. */
const withoutPictures = (_service: unknown, page: Page) =>
  page.route('**/pictures/**/*.png', (route) =>
    route.fulfill({ contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg" />' }),
  );

/** Removes built-ins that the phones' engine lacks: a page that uses one fails to show its text. */
const asOnPhones = (page: Page) => page.addInitScript(removeBuiltIns, missingBuiltIns);

const prepare = (service: unknown, page: Page) => Promise.all([withoutPictures(service, page), asOnPhones(page)]);

/** Whether all reachable parts have loaded. */
const isSettled = () => !document.querySelector('[aria-busy=true]:not([inert] *)');

const findSerious = async (page: Page) => {
  const { violations } = await page.evaluate<AxeResults>(
    // The design prescribes the colours, even faint ones. Preloading films finds nothing serious.
    `axe.run({ rules: { 'color-contrast': { enabled: false } }, resultTypes: ['violations'], preload: false })`,
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
};

/** Ignores violations that disappear once animations and loading have ended. */
const findLasting = async (page: Page) => {
  for (let look = 1; ; look++) {
    const found = await findSerious(page);
    if (!found.length || look === 4) return found;
    await page.waitForTimeout(1000);
  }
};

test.each(journeys)('no page has a serious accessibility violation in the journey: %s', (_name, signedInAs, ...steps) =>
  inApp(
    async (page) => {
      await uncovered(page);
      await page.evaluate(axe.source);
      const found: Record<string, string[]> = {};
      for (const [text, ...acts] of steps) {
        for (const act of acts) await act(userOf(page));
        await page.getByText(text).last().waitFor();
        await page.waitForFunction(isSettled);
        const serious = await findLasting(page);
        if (serious.length) found[text] = serious;
      }
      expect(found).toEqual({});
    },
    { signedInAs, prepare },
  )(),
);
