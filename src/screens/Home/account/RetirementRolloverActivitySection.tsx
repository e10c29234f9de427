import type { FunctionComponent } from 'react';

/** The account's transfers from other retirement accounts. Not drawn yet. */
export const RetirementRolloverActivitySection: FunctionComponent<{ accountId: string }> = () => null;
