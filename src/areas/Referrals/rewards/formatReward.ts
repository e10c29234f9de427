import { numberFormat } from '../../../core/format/numberFormat';

/** "$50", "$12.50" */
export const formatReward = (amount: number) => numberFormat.formatAsDollars(amount, Number.isInteger(amount) ? 0 : 2);
