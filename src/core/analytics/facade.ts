import type { Thunk } from '../store/types';

// Reports nothing yet.
const report: Thunk<Promise<void>> = async () => {};

export const trackEvent = (_name: string, _properties?: Record<string, unknown>) => report;
export const identify = (_userId: string) => report;
export const updateCRMAppVersion = () => report;
export const trackOnUserCreated = (_user: { email: string; cuid?: string }) => report;
export const resetIdentity = async () => {};
