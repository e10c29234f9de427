import { generalValidators } from './general';
import { fundingV3IRAValidators } from './ira';
import { rolloverInvestingValidators } from './rolloverInvesting';
import type { FundingRouteValidator } from './types';

const table = { ...generalValidators, ...fundingV3IRAValidators, ...rolloverInvestingValidators };

/** Routes that a flow can show: those with a validator. */
export type ListedRoute = keyof typeof table;

export const validators: Record<ListedRoute, FundingRouteValidator> = table;
