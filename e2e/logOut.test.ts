import type { Page } from 'playwright-core';

import { demo } from '../service/world/investors';
import { inApp, uncovered } from './browser';
import { atHome, button, field } from './elements';

const shown = (page: Page) => page.evaluate(() => document.body.innerText);

const home = ['BlendedHomeOverview', 'BlendedHomePerformance'];

test.each([
  ['answers late', { hold: true }],
  ['fails', { html: 503 }],
])('when the network %s, a log-in after a log-out shows nothing of the previous investor', (_, fault) =>
  inApp(
    async (page, { controls }) => {
      await atHome(page);
      const total = page.getByText(/^\$[\d,]{5,}/).first();
      await total.waitFor();
      const amount = await total.innerText();
      await page.getByRole('tab', { name: 'Account' }).click();
      await page.getByText('ada@example.com').waitFor();

      for (const name of [...home, 'WelcomeSplashContent', 'featureFlags']) controls.setFault(name, fault);
      await button(page, 'Log Out').click();
      for (let step = 0; step < 5 && !(await button(page, 'Log In').isVisible()); step += 1) {
        await page.clock.runFor(6_000);
      }
      await uncovered(page);
      expect(await shown(page)).not.toMatch(/\$|ada@/i);
      controls.release('featureFlags');

      await button(page, 'Log In').click();
      await field(page, 'Email').fill('ben@example.com');
      await field(page, 'Password').fill(demo.password);
      await button(page, 'Continue').click();
      await atHome(page);
      expect(await shown(page)).not.toContain(amount);
      controls.release();
      await page.clock.runFor(2_000);
      await page.getByRole('tab', { name: 'Account' }).click();
      await page.getByText('ben@example.com').waitFor();
      expect(await shown(page)).not.toMatch(/ada/i);
    },
    { signedInAs: 'ada@example.com' },
  )(),
);
