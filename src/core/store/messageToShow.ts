import { getUserSafeMessage } from '../rest/userSafeMessage';

/** What to tell the investor about a failure; of something that isn't an error, nothing raw. */
export const messageToShow = (failure: unknown, fallback: string) =>
  failure instanceof Error ? (getUserSafeMessage(failure) ?? failure.message) : fallback;
