export type ShareContent = { message: string; url?: string; title?: string };

/** `action` is "sharedAction" or "dismissedAction"; `activityType` tells on iOS what it was shared with. */
export type ShareAnswer = { action: string; activityType?: string | null };
