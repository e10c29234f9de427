import type { FunctionComponent } from 'react';

/** The account's latest movements of money. Not drawn yet. */
export const RecentActivitySection: FunctionComponent<{ accountId: string; strategyKey?: string }> = () => null;
