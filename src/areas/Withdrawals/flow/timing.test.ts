import { getTimingLabel } from './timing';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 30, 23) }));
afterEach(() => jest.useRealTimers());

const paid = (withdrawalFrequency: string) => ({ characteristics: { withdrawalFrequency } });

test.each([
  ['a bank', undefined, 'external', undefined, 'Jan 2 - Jan 4'],
  ['cash', paid('Daily'), 'cash', undefined, 'Jan 1 - Jan 2'],
  ['a bank after a hold', paid('Daily'), 'external', { inHold: true, holdExpiration: '2027-03-10' }, 'Mar 10 - Mar 12'],
  ['a bank after a hold without an end', undefined, 'external', { inHold: true }, 'Jan 2 - Jan 4'],
  ['a bank from a strategy that pays rarely', paid('Monthly'), 'external', { inHold: true }, 'Quarterly'],
] as const)('money for %s is expected in time', (_, strategy, type, hold, label) => {
  expect(getTimingLabel(strategy, { type }, hold)).toBe(label);
});
