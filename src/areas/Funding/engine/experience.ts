import { numberFormat } from '../../../core/format/numberFormat';
import type { DepositExperience } from '../../../graphql/generated/schema';
import type { FundingDestination } from '../shared/fundingState';

type Row = Pick<FundingDestination, 'destination' | 'amount'>;

const toAmounts = (rows: Row[]) =>
  new Map(
    rows
      .map(({ destination, amount }) => [destination, numberFormat.toValidValue(amount)] as const)
      .filter(([, amount]) => amount !== 0),
  );

let recommended: Row[] | undefined;

/** Tells the service whether a deposit follows the recommendation of the same flow. */
export const InvestmentExperience = {
  onRecommendation: (rows: Row[]) => {
    recommended = rows;
  },

  getExperience: (rows: Row[]): DepositExperience => {
    if (!recommended) return 'SELF_DIRECTED';
    const suggested = toAmounts(recommended);
    const chosen = toAmounts(rows);
    const isSame =
      suggested.size === chosen.size && [...chosen].every(([key, amount]) => suggested.get(key) === amount);
    return isSame ? 'RECOMMENDED' : 'REC_CUSTOM';
  },

  reset: () => {
    recommended = undefined;
  },
};
