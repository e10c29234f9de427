import { storage } from '../../../platform/storage';
import { askForStoreReview } from '../../../platform/storeReview';

const LAST_REQUEST_KEY = '@velor:inAppReviewTime';
const MIN_DAYS_BETWEEN = 31;

const isDue = async () => {
  const lastRequest = await storage.getItem(LAST_REQUEST_KEY);
  if (lastRequest === null) return true;
  const limit = new Date();
  limit.setDate(limit.getDate() - MIN_DAYS_BETWEEN);
  return new Date(lastRequest) < limit;
};

/** Asks for a store review, at most once a month. Returns false if it is too early. */
export const requestInAppReview = async () => {
  if (!(await isDue())) return false;
  const answer = await askForStoreReview();
  await storage.setItem(LAST_REQUEST_KEY, new Date().toString());
  return answer;
};
