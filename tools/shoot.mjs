// Takes a screenshot of a page in a phone's size, and prints the page's errors:
//   npm run shoot -- 'http://localhost:3000/gallery/text?mode=dark' /tmp/text.png [--full]
import { launchChromium, phone } from '../e2e/chromium.ts';

const [address, file, option] = process.argv.slice(2);
const browser = await launchChromium();
const page = await browser.newPage({ viewport: phone });
page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
page.on('pageerror', (error) => console.error(error));
await page.goto(address, { waitUntil: 'networkidle' });
// The development server responds before the bundle is complete.
await page.waitForFunction(() => document.body.innerText.trim()).catch(() => console.error('The page shows no text.'));

// Pages scroll inside the window, so the window must grow to the tallest content.
if (option === '--full') {
  const hidden = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('*')].map((element) => element.scrollHeight - element.clientHeight)),
  );
  await page.setViewportSize({ ...phone, height: phone.height + hidden });
}
await page.screenshot({ path: file, animations: 'disabled' });
await browser.close();
