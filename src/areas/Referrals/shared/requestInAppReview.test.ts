import { storage } from '../../../platform/storage';
import { askForStoreReview } from '../../../platform/storeReview';
import { requestInAppReview } from './requestInAppReview';

jest.mock('../../../platform/storeReview');

const KEY = '@velor:inAppReviewTime';

test.each([
  ['never asked', undefined, true],
  ['32 days ago', new Date(2026, 1, 9, 12), true],
  ['30 days ago', new Date(2026, 1, 11, 12), false],
])('asks for a review at most once a month: %s', async (_, last, isDue) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 13, 12) });
  jest.mocked(askForStoreReview).mockReset().mockRejectedValueOnce(new Error('No store')).mockResolvedValue(true);
  await storage.removeItem(KEY);
  if (last) await storage.setItem(KEY, last.toString());

  if (isDue) await expect(requestInAppReview()).rejects.toThrow('No store');
  // After a failure the next occasion asks again.
  expect(await requestInAppReview()).toBe(isDue);
  expect(await requestInAppReview()).toBe(false);
  expect(askForStoreReview).toHaveBeenCalledTimes(isDue ? 2 : 0);
  jest.useRealTimers();
});
