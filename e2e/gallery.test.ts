import { inApp } from './browser';

test.each(['mode=light', 'mode=dark&look=fendo'])('every widget draws without an error: %s', (look) =>
  inApp(async (page) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(String(error)));
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    await page.goto(new URL(`/gallery/all?${look}`, page.url()).href, { waitUntil: 'networkidle' });
    await page.getByText('$12,345.67').first().waitFor();
    expect(errors).toEqual([]);
  })(),
);

test(
  'an alert can be answered with the keyboard alone',
  inApp(async (page) => {
    await page.goto(new URL('/gallery/alerts', page.url()).href);
    const alert = page.getByRole('alertdialog', { name: 'Cancel this deposit?' });
    await alert.waitFor();
    // The alert takes the focus once it stands.
    while (!(await alert.evaluate((element) => element.contains(document.activeElement)))) {
      await page.keyboard.press('Tab');
    }
    await page.keyboard.press('Enter');
    await alert.waitFor({ state: 'detached' });
    expect(await alert.count()).toBe(0);
  }),
);
