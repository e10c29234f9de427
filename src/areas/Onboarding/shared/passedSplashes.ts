import { currentSession } from '../../../core/session';

const passed = new Set<string>();

const inThisSession = (splashId: string | null | undefined) => `${currentSession()} ${splashId}`;

/** For a splash that could not be marked as seen: until the log-out nobody is led back to it. */
export const passSplash = (splashId: string | null | undefined) => void passed.add(inThisSession(splashId));

export const wasSplashPassed = (splashId: string | null | undefined) => passed.has(inThisSession(splashId));
