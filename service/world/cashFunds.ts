// Funds that Yieldbox chooses from, and what each yields for an investor.
import { CASH_RATE } from './catalogue.ts';
import { isIra } from './contributions.ts';
import type { Account, Investor } from './types.ts';

export interface CashFund {
  key: string;
  name: string;
  ticker: string;
  summary: string;
  /** Taxes that aren't owed on its income. */
  freeOf: readonly Tax[];
}

type Tax = 'federal' | 'state';

const cashFunds: CashFund[] = [
  {
    key: 'cash-reserve',
    name: 'Cash Reserve',
    ticker: 'VCASH',
    summary: 'Cash at several banks, insured by each of them.',
    freeOf: [],
  },
  {
    key: 'treasury',
    name: 'Treasury Fund',
    ticker: 'VTSRY',
    summary: 'Short notes of the United States. States don’t tax what they pay.',
    freeOf: ['state'],
  },
  {
    key: 'municipal',
    name: 'Municipal Fund',
    ticker: 'VMUNI',
    summary: 'Short notes of cities and states. Neither the country nor your state taxes what they pay.',
    freeOf: ['federal', 'state'],
  },
];

const STATE_SHARE = 0.09;

const federalShare = (income: number) => {
  if (income < 50_000) return 0.12;
  return income < 250_000 ? 0.24 : 0.35;
};

/** Tax rates on an investor's income. Within a retirement account nothing is taxed now. */
const taxesOf = ({ profiles }: Investor, account?: Account): Record<Tax, number> => {
  if (account && isIra(account)) return { federal: 0, state: 0 };
  const income = Number(profiles[0]?.answers.preTaxIncome ?? 100_000);
  return { federal: federalShare(income), state: STATE_SHARE };
};

/** Taxable-equivalent yield of each fund, and the fund with the highest. All pages get their yields from here. */
export const comparedFunds = (investor: Investor, account?: Account) => {
  const taxes = taxesOf(investor, account);
  const kept = 1 - taxes.federal - taxes.state;
  const funds = cashFunds.map((fund) => {
    const saved = fund.freeOf.reduce((sum, tax) => sum + taxes[tax], 0);
    return { ...fund, yield: (CASH_RATE * (kept + saved)) / kept };
  });
  const best = Math.max(...funds.map((fund) => fund.yield));
  const active = funds.find((fund) => fund.yield === best)!;
  return { funds, active, taxes };
};

export type ComparedFund = ReturnType<typeof comparedFunds>['active'];
