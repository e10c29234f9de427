import { isAvailableAsync, requestReview } from 'expo-store-review';

/**
 * Asks for an app review if the system supports it in the app. Resolves to false if not; whether the prompt appeared is
 * unknown.
 */
export const askForStoreReview = async () => {
  const canAsk = await isAvailableAsync();
  if (canAsk) await requestReview();
  return canAsk;
};
