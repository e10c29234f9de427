import { showAlert } from './alert';
import { openShareSheet } from './share.web';

jest.mock('./alert');

const content = { message: 'Look', url: 'https://velor.example/a' };

const inBrowser = (browser: object) =>
  Object.defineProperty(globalThis, 'navigator', { value: browser, configurable: true });

test('the browser’s share sheet returns the same result as a phone’s', async () => {
  const share = jest.fn(async () => {});
  inBrowser({ share });
  expect(await openShareSheet(content)).toEqual({ action: 'sharedAction' });
  share.mockRejectedValueOnce(Object.assign(new Error('closed'), { name: 'AbortError' }));
  expect(await openShareSheet(content)).toEqual({ action: 'dismissedAction' });
  share.mockRejectedValueOnce(Object.assign(new Error('no press'), { name: 'NotAllowedError' }));
  await expect(openShareSheet(content)).rejects.toThrow('no press');
});

test('a browser without a share sheet copies the text and link, and says so', async () => {
  const writeText = jest.fn(async () => {});
  inBrowser({ clipboard: { writeText } });
  expect(await openShareSheet(content)).toEqual({ action: 'sharedAction' });
  expect(writeText).toHaveBeenCalledWith('Look https://velor.example/a');
  expect(showAlert).toHaveBeenLastCalledWith('Copied', expect.any(String));
  writeText.mockRejectedValueOnce(new Error('denied'));
  await openShareSheet(content);
  expect(showAlert).toHaveBeenLastCalledWith('Share this', 'Look https://velor.example/a');
});
