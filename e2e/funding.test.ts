import { inApp, uncovered } from './browser';
import { followLink, leaveFor } from './phone';

test(
  'a link that starts another deposit replaces the current one',
  inApp(
    async (page) => {
      await uncovered(page);
      await page.getByRole('tab', { name: 'Transfer' }).click();
      await page.getByRole('button', { name: /^Deposit/ }).click();
      await page.getByText('Deposit Amount').waitFor();
      await followLink(page, '/invest');
      await page.getByText('How would you like to start?').waitFor();
      await page.getByRole('button', { name: 'Back' }).click();
      await page.getByText('Transfer Funds').waitFor();
      expect(await page.getByRole('button', { name: 'Continue' }).count()).toBe(0);
    },
    { signedInAs: 'ben@example.com' },
  ),
);

test(
  'a page opened behind the lock is there after the PIN, which can be typed without interruption',
  inApp(
    async (page, service) => {
      const pin = page.getByRole('heading', { name: 'Enter PIN', exact: true });
      const unlock = async () => {
        await pin.waitFor();
        await page.keyboard.type('2468');
        await pin.waitFor({ state: 'detached' });
      };
      await uncovered(page);
      await unlock();
      await followLink(page, '/invest');
      const question = 'ShouldShowInvestmentQuestionnaire';
      service.controls.setFault(question, { hold: true, times: 1 });
      await page.getByRole('button', { name: /^Choose my own/ }).click();
      await leaveFor(page, 16);
      await pin.waitFor();
      const answered = page.waitForResponse((response) => response.request().postData()?.includes(question) ?? false);
      service.controls.release(question);
      await answered;
      await unlock();
      await page.getByText('Select investment source').waitFor();
      expect(service.controls.callsOf(question)).toHaveLength(1);
    },
    { signedInAs: 'ben+pin@example.com' },
  ),
);

test(
  'an amount can be typed wherever its field is tapped, on a recommendation and on a strategy’s card',
  inApp(
    async (page) => {
      const typeInto = async (name: string, amount: string) => {
        const field = page.getByLabel(name, { exact: true }).last();
        // Position of the first digits.
        await field.click({ position: { x: 30, y: 10 } });
        await page.keyboard.type(amount, { delay: 30 });
        return field.inputValue();
      };
      await uncovered(page);
      await page.getByRole('tab', { name: 'Transfer' }).click();
      await page.getByRole('button', { name: /^Invest/ }).click();
      await page.getByRole('button', { name: /recommend/i }).click();
      await page.getByRole('button', { name: /^From/ }).click();
      await page.getByRole('radio', { name: /Checking/ }).click();
      await page.keyboard.type('1000');
      await page.getByRole('button', { name: 'Continue' }).click();
      expect(await typeInto('Your deposit', '2000.55')).toBe('$2,000.55');
      await page.keyboard.press('Enter');
      await page.getByRole('button', { name: 'Customize' }).click();
      expect(await typeInto('Corestone', '750')).toBe('$750');
      await page.keyboard.press('Enter');
      await page
        .getByRole('button', { name: 'About Corestone' })
        .last()
        .click({ position: { x: 40, y: 30 } });
      await page.getByRole('tab', { name: 'Holdings' }).waitFor();
    },
    {
      signedInAs: 'ben@example.com',
      flags: { 'native-a-la-carte': false, 'native-recommended-for-me': false },
    },
  ),
);

test.each([
  ['a deposit', '/strategy/corestone', [/^(Invest|Add funds)$/]],
  ['a Levelfill', '/transfers', [/^Levelfills/, 'Next', 'Get Started']],
])(
  'the button below the number pad of %s is in view on small phones, and can be scrolled to in low windows',
  (_, path, names) =>
    inApp(
      async (page) => {
        await uncovered(page);
        await page.setViewportSize({ width: 375, height: 553 });
        await followLink(page, path);
        for (const name of names) await page.getByRole('button', { name }).click();
        const next = page.getByRole('button', { name: 'Continue' });
        const visiblePart = async () => {
          await page.waitForTimeout(500);
          return next.evaluate((element) => {
            const { top, height } = element.getBoundingClientRect();
            return (innerHeight - top) / height;
          });
        };
        await next.waitFor();
        expect(await visiblePart()).toBeGreaterThanOrEqual(1);
        await page.setViewportSize({ width: 640, height: 360 });
        expect(await visiblePart()).toBeLessThan(1);
        await page.getByRole('button', { name: '1', exact: true }).hover();
        await page.mouse.wheel(0, 500);
        expect(await visiblePart()).toBeGreaterThanOrEqual(1);
      },
      { signedInAs: 'ben@example.com' },
    )(),
);
