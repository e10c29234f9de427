import { generalValidators } from './general';
import { fundingV3IRAValidators } from './ira';
import { rolloverInvestingValidators } from './rolloverInvesting';
import type { FundingRouteValidator } from './types';

const table = { ...generalValidators, ...fundingV3IRAValidators, ...rolloverInvestingValidators };

/** The routes that a flow can stop at: those with a validator. */
export type ListedRoute = keyof typeof table;

export const validators: Record<ListedRoute, FundingRouteValidator> = table;
