import { inApp } from './browser';
import { atHome, button, field, heading, unlock } from './elements';
import { leaveFor } from './phone';

test(
  'Yieldbox keeps its answers through a lock, and shows the same cash under its new name',
  inApp(
    async (page, service) => {
      await unlock(page);
      await atHome(page);
      await page.getByRole('button', { name: /^Cash Account/ }).click();
      await page.getByRole('button', { name: /^Cash Reserve/ }).click();
      await page.getByText('Try Yieldbox').click();
      await button(page, 'Get Started').click();
      await button(page, 'Continue').click();

      await page.getByText('No, I have moved').click();
      await heading(page, 'Where do you live now?').waitFor();
      await field(page, 'Street address').fill('5 New Road');
      await field(page, 'City').fill('Salem');
      await leaveFor(page, 20);
      await unlock(page);
      expect(await field(page, 'City').inputValue()).toBe('Salem');
      await field(page, 'ZIP code').fill('97301');
      await page.getByText('Choose your state').click();
      await page.getByText('Oregon').click();
      await button(page, 'Next').click();
      await field(page, 'Your income').fill('54300.25');
      await button(page, 'Next').click();
      await page.getByText('Single').click();
      await button(page, 'Continue').click();

      await button(page, 'I Agree').click();
      await button(page, 'See Details').click();
      await heading(page, 'Earning every day').waitFor();
      const investor = service.findInvestor('ada@example.com')!;
      expect(investor.address).toMatchObject({ line1: '5 New Road', line2: '', zipCode: '97301' });
      expect(investor.profiles[0]!.answers.preTaxIncome).toBe(54_300);

      const [balance] = await page.getByText(/^\$12,\d{3}\.\d\d$/).allInnerTexts();
      await button(page, 'Back').click();
      await atHome(page);
      await page.getByRole('button', { name: /^Cash Account/ }).click();
      const row = await page.getByRole('button', { name: /^Yieldbox/ }).innerText();
      expect(row).toContain(balance);
    },
    { signedInAs: 'ada@example.com', hasPin: true },
  ),
);
