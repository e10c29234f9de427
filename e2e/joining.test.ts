import { inApp, uncovered } from './browser';
import { button, field, heading } from './elements';

test(
  'a new investor answers all questions and gets an account',
  inApp(
    async (page, service) => {
      await heading(page, 'Welcome to Velor').waitFor();
      await uncovered(page);
      await button(page, 'Open your account').first().click();
      await button(page, 'Maybe later').click();
      await page.getByRole('radio', { name: /^Invest for my goals/ }).click();
      await button(page, 'Continue').click();

      await button(page, 'Start').click();
      const profile = ['10-20 years', 'I would wait', 'I am new to it', '$100,000 to $250,000', '$50,000 to $200,000'];
      for (const [place, answer] of profile.entries()) {
        await page.getByText(`${place + 1} of 6`).waitFor();
        await page.getByRole('button', { name: answer }).click();
      }
      await page.getByRole('radio', { name: 'Single' }).click();
      await button(page, 'Continue').click();

      await button(page, 'Continue').click();
      await field(page, 'Street address').fill('8 harbor st');
      await field(page, 'City').fill('portland');
      expect(await button(page, 'Next').isDisabled()).toBe(true);
      await field(page, 'ZIP code').fill('97205');
      await button(page, 'State, Choose your state').click();
      await page.getByText('Oregon').click();
      await button(page, 'Next').click();
      await page.getByRole('radio', { name: /^Recommended/, checked: true }).waitFor();
      await button(page, 'Next').click();
      await field(page, 'Social Security number').fill('123456789');
      await button(page, 'Next').click();
      await button(page, 'I Agree').click();

      await heading(page, 'Your account is open').waitFor();
      const nia = service.findInvestor('nia@example.com')!;
      expect(nia.address).toMatchObject({ city: 'Portland', state: 'OR' });
      expect(nia.profiles[0]?.answers).toMatchObject({ investingTimeHorizon: 'long', taxFilingStatus: 'single' });
    },
    { signedInAs: 'nia@example.com' },
  ),
);
