import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the system ask for a review, where it can without leaving the app. Whether anything was shown it never tells. */
export const askForStoreReview = async () => {
  const canAsk = await isAvailableAsync();
  if (canAsk) await requestReview();
  return canAsk;
};
