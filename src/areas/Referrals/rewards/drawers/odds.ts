import type { RewardBucket } from '../../shared/referralsState';

const units = ['', 'k', 'm', 'b', 't'];

/** Abbreviates thousands, millions and so on, for example "10k". */
const abbreviate = (value: number) => {
  let amount = value;
  let unit = 0;
  while (Math.round(amount) >= 1000 && unit < units.length - 1) {
    amount /= 1000;
    unit += 1;
  }
  return `${Math.round(amount)}${units[unit]}`;
};

const writeOdds = (odds: number) => (odds < 10 ? odds.toFixed(2) : abbreviate(odds));

/** Texts for the amounts and chances of a cash reward, smallest amount first. */
export const listOdds = (buckets: readonly RewardBucket[]) =>
  buckets
    .filter(({ probability }) => probability > 0)
    .sort((a, b) => a.min - b.min)
    .map(({ min, max, probability }) => ({
      amount: `$${abbreviate(min)} - $${abbreviate(max)}`,
      chance: `1 in ${writeOdds(1 / probability)}`,
    }));
