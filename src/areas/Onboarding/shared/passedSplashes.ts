import { currentSession } from '../../../core/session';

const passed = new Set<string>();

const inThisSession = (splashId: string | null | undefined) => `${currentSession()} ${splashId}`;

/** Skips a splash until the log-out when the service could not mark it as seen. */
export const passSplash = (splashId: string | null | undefined) => void passed.add(inThisSession(splashId));

export const wasSplashPassed = (splashId: string | null | undefined) => passed.has(inThisSession(splashId));
