import { getTimingLabel } from './timing';

// Still December 30 in New York.
const evening = new Date('2026-12-31T03:00Z');

const paid = (withdrawalFrequency: string) => ({ characteristics: { withdrawalFrequency } });

test.each([
  ['a bank', undefined, 'external', undefined, 'Jan 2 - Jan 4'],
  ['cash', paid('Daily'), 'cash', undefined, 'Jan 1 - Jan 2'],
  ['a bank after a hold', paid('Daily'), 'external', { inHold: true, holdExpiration: '2027-03-10' }, 'Mar 10 - Mar 12'],
  ['a bank after a hold without an end', undefined, 'external', { inHold: true }, 'Jan 2 - Jan 4'],
  ['a bank from a strategy that pays rarely', paid('Monthly'), 'external', { inHold: true }, 'Quarterly'],
] as const)('the expected date of money for %s follows the calendar of New York', (_, strategy, type, hold, label) => {
  expect(getTimingLabel(strategy, { type }, hold, evening)).toBe(label);
});
