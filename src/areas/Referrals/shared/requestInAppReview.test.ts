import { storage } from '../../../platform/storage';
import { askForStoreReview } from '../../../platform/storeReview';
import { requestInAppReview } from './requestInAppReview';

jest.mock('../../../platform/storeReview');

const KEY = '@velor:inAppReviewTime';

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 13, 12) });
  jest.mocked(askForStoreReview).mockReset().mockResolvedValue(true);
  await storage.removeItem(KEY);
});

afterEach(() => jest.useRealTimers());

test.each([
  ['32 days', new Date(2026, 1, 9, 12), true],
  ['30 days', new Date(2026, 1, 11, 12), false],
])('a review is requested again only after a month: %s', async (_, last, isDue) => {
  await storage.setItem(KEY, last.toString());
  expect(await requestInAppReview()).toBe(isDue);
  expect(await requestInAppReview()).toBe(false);
  expect(askForStoreReview).toHaveBeenCalledTimes(isDue ? 1 : 0);
});

test('a failed review request is repeated on the next occasion', async () => {
  jest.mocked(askForStoreReview).mockRejectedValueOnce(new Error('No store'));
  await expect(requestInAppReview()).rejects.toThrow('No store');
  expect(await requestInAppReview()).toBe(true);
});
