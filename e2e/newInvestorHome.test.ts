import { inApp, uncovered } from './browser';
import { heading } from './elements';

const asNia = { signedInAs: 'nia@example.com' };

test(
  'the home page of a new investor opens answers to questions and the page of an asset class',
  inApp(async (page) => {
    await heading(page, 'Welcome to Velor').waitFor();
    await uncovered(page);
    const divider = page.getByTestId('divider');
    expect(await divider.count()).toBe(0);
    await page.getByText('Disclosures').scrollIntoViewIfNeeded();
    await divider.waitFor();

    await page.getByText('View FAQ').click();
    const help = page.getByRole('dialog', { name: 'Need Help?' });
    await help.getByText('Is my money protected?').click();
    await page.getByText(/^Your investments are held in your name/).waitFor();
    await page.getByRole('button', { name: 'Close' }).last().click();
    await help.getByText('Close', { exact: true }).click();
    await help.waitFor({ state: 'detached' });

    await page.getByRole('button', { name: /^Bonds/ }).click();
    // The home page's own card is titled "Bonds", too.
    await page.getByRole('button', { name: 'Back', exact: true }).waitFor();
    await page.goBack();
    await heading(page, 'Welcome to Velor').waitFor();
  }, asNia),
);

test(
  'the home page links to the offerings if their menu is enabled',
  inApp(
    async (page, service) => {
      await heading(page, 'Popular Investments').waitFor();
      await uncovered(page);
      await page.getByRole('button', { name: /^Managed stocks/ }).click();
      await heading(page, 'Managed Stocks').waitFor();
      await page.goBack();
      await heading(page, 'Popular Investments').waitFor();
      // One request for the home page despite re-renders, and one for fresh data on the offering's page.
      expect(service.controls.callsOf('VelorMenuTransferScreen_Query')).toHaveLength(2);
    },
    { ...asNia, flags: { 'velor-menu': true } },
  ),
);
