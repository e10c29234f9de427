import type { WithdrawPayload } from './flowState';
import { getNextScreen, withAccount } from './steps';

const bank = { type: 'external', sourceId: 'b1' } as const;
const at = (page: string) => `MoneyMovements/Withdraw/${page}`;

const walk = (start: object, payload: Partial<WithdrawPayload>, forceDestinationScreen = false) => {
  const choices = { start, payload: { isFullLiquidation: false, ...payload }, forceDestinationScreen };
  const pages = ['accountId' in start ? at('Reason') : at('Account')];
  for (let next = pages[0]; next; next = getNextScreen(next, choices)) {
    if (next !== pages[0]) pages.push(next);
    if (next === 'WithdrawSummary') break;
  }
  return pages.map((page) => page.replace(at(''), '')).join(' ');
};

test.each([
  ['nothing', {}, { strategyKey: 'uplands' }, false, 'Account Reason Strategies Amount Destination Confirm'],
  [
    'an account',
    { accountId: 'A1' },
    { strategyKey: 'uplands' },
    false,
    'Reason Strategies Amount Destination Confirm',
  ],
  [
    'an account and a strategy',
    { accountId: 'A1', strategyKey: 'uplands' },
    { strategyKey: 'uplands' },
    false,
    'Reason Amount Destination Confirm',
  ],
  [
    'cash, which goes to the bank',
    { strategyKey: 'cash' },
    { strategyKey: 'cash', destination: bank },
    false,
    'Account Reason Amount Confirm',
  ],
  [
    'cash without a bank',
    { strategyKey: 'cash' },
    { strategyKey: 'cash' },
    true,
    'Account Reason Amount Destination Confirm',
  ],
  [
    'cash whose banks are not loaded',
    { strategyKey: 'cash' },
    { strategyKey: 'cash' },
    false,
    'Account Reason Amount Destination Confirm',
  ],
])(
  'a withdrawal that starts with %s opens only the pages that are still needed',
  (_, start, payload, isForced, pages) => {
    expect(walk(start, payload, isForced)).toBe(`${pages} WithdrawSummary`);
  },
);

test('choices for one account are dropped when another is chosen', () => {
  const chosen: WithdrawPayload = {
    accountId: 'A1',
    strategyKey: 'cash',
    reason: { id: 'other', title: 'Other' },
    amount: 100,
    isFullLiquidation: true,
    destination: bank,
  };
  expect(withAccount(chosen, {}, 'A1')).toEqual(chosen);
  expect(withAccount(chosen, {}, 'A2')).toEqual({ accountId: 'A2', isFullLiquidation: false });
  expect(withAccount(chosen, { strategyKey: 'cash' }, 'A2')).toEqual({
    accountId: 'A2',
    strategyKey: 'cash',
    isFullLiquidation: false,
  });
});
