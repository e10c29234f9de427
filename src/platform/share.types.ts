export type ShareContent = { message: string; url?: string; title?: string };

/** `action` is "sharedAction" or "dismissedAction"; on iOS, `activityType` names the chosen app. */
export type ShareAnswer = { action: string; activityType?: string | null };
