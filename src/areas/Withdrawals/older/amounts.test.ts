import { amountForNearlyAll, findProblem, isNearlyAll, minimumOf, type Source, withdrawableOf } from './amounts';

const strategy = (value: number, minimumBalance = 100): Source => ({ isCash: false, value, minimumBalance });
const cash = (value: number): Source => ({ isCash: true, value, minimumBalance: 0 });
const limits = { minimumWithdrawal: 100, cashMinimumWithdrawal: 10 };

test.each<[Source, number, boolean]>([
  [strategy(1000), 890, false],
  [strategy(1000), 890.01, true],
  [strategy(80, 200), 10, true],
  [cash(500), 500, false],
])('a withdrawal from %j of %d is nearly everything: %s', (source, amount, expected) => {
  expect(isNearlyAll(source, amount)).toBe(expected);
});

test.each<[Source, [minimum: number, withdrawable: number, all: number]]>([
  [strategy(1000), [100, 900, 900]],
  [strategy(100), [100, 0, 100]],
  [strategy(80, 200), [0, -120, 80]],
  [strategy(0.3, 0.1), [100, 0.2, 0.2]],
  [cash(500), [10, 500, 500]],
])(
  '%j has a smallest withdrawal, a largest that leaves the minimum, and one that replaces nearly everything',
  (source, expected) => {
    expect([minimumOf(limits, source), withdrawableOf(source), amountForNearlyAll(source)]).toEqual(expected);
  },
);

test.each([
  ['', 0, undefined],
  ['99.99', 100, 'Corestone has a minimum withdrawal of $100.00.'],
  ['1,000', 100, undefined],
  ['5.555', 100, expect.stringContaining('two numbers after the decimal place')],
])('the text "%s" is validated with a minimum of %d', (typed, minimum, problem) => {
  expect(findProblem(typed, minimum, 'Corestone')).toEqual(problem);
});
