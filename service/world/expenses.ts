// Costs of the strategies themselves, apart from the platform fee.

interface Line {
  label: string;
  rate: number;
  disclaimer?: string;
}

export interface Expenses {
  lines: Line[];
  gross: number;
  /** Part of the costs that Velor or the manager pays back. */
  reimbursement: number;
  total: number;
}

/** Hundredths of a percent a year. */
type Points = [label: string, points: number, disclaimer?: string];

const POINT = 0.0001;

const custody = 'Paid to the banks that keep the securities. It changes with their price list, at most once a year.';

const costs: Record<string, { lines: Points[]; reimbursed: number }> = {
  corestone: {
    lines: [
      ['Research', 11],
      ['Trading', 8, 'An estimate from the trades of the past year.'],
      ['Custody', 5, custody],
    ],
    reimbursed: 4,
  },
  uplands: {
    lines: [
      ['Research', 12],
      ['Trading', 14, 'Smaller companies are traded less often, which makes each trade dearer.'],
      ['Custody', 6, custody],
    ],
    reimbursed: 6,
  },
  'velor-passive': {
    lines: [
      ['Fund', 5],
      ['Trading', 1],
    ],
    reimbursed: 1,
  },
  steadyline: {
    lines: [
      ['Fund management', 32],
      ['Administration', 6],
      ['Custody', 4, custody],
    ],
    reimbursed: 7,
  },
  grovehouse: {
    lines: [
      ['Care of the buildings', 60],
      ['Interest on loans', 25, 'Depends on how much of a building is paid for with a loan.'],
      ['Administration', 10],
    ],
    reimbursed: 15,
  },
  'velor-treasury': {
    lines: [
      ['Fund', 8],
      ['Custody', 2, custody],
    ],
    reimbursed: 3,
  },
  'ark-ventures': {
    lines: [
      ['Fund management', 95],
      ['Finding companies', 20],
      ['Administration', 12],
    ],
    reimbursed: 25,
  },
  coinvault: {
    lines: [
      ['Safekeeping', 35, 'The keys are kept offline, at several places.'],
      ['Trading', 18],
    ],
    reimbursed: 10,
  },
  farwater: {
    lines: [
      ['Management by Harbor Row International Investment Partners', 55, 'Agreed until the end of next year.'],
      ['Research offices outside the United States', 9, 'In nine cities.'],
      ['Trading on exchanges abroad', 12, 'An estimate from the trades of the past year.'],
      ['Stamp duties and other taxes on purchases', 4, 'Set by the country in which a company is listed.'],
      ['Exchange of currencies', 6, 'The difference between the buying and the selling price.'],
      ['Custody', 7, custody],
      ['Protection against swings of currencies', 5, 'Only where that costs less than it is worth.'],
      ['Translation of company reports', 1, 'From thirty-one languages.'],
      ['Audit', 2, 'By an independent company, once a year.'],
      ['Legal advice', 2, 'Mostly about votes at general meetings.'],
      ['Administration', 3],
      ['Insurance', 1],
    ],
    reimbursed: 12,
  },
};

export const expensesOf = (strategy: string): Expenses => {
  const { lines, reimbursed } = costs[strategy] ?? { lines: [], reimbursed: 0 };
  const gross = lines.reduce((sum, [, points]) => sum + points, 0);
  return {
    lines: lines.map(([label, points, disclaimer]) => ({ label, rate: points * POINT, disclaimer })),
    gross: gross * POINT,
    reimbursement: reimbursed * POINT,
    total: (gross - reimbursed) * POINT,
  };
};
