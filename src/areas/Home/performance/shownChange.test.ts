import { directionOf } from './shownChange';

test.each([
  // A large deposit before a loss: more dollars were gained than lost, and yet the investments lost.
  ['PERCENT', -0.02, 150, 'down'],
  ['PERCENT', 0.02, -150, 'up'],
  ['DOLLAR', -0.02, 150, 'up'],
  ['PERCENT', 0.1, 0, undefined],
  ['PERCENT', 0, -3, 'down'],
  ['PERCENT', null, 5, 'up'],
])('in %s a change of %s and %s dollars points %s', (unit, percentPerformance, dollarChangePerformance, direction) => {
  expect(directionOf({ percentPerformance, dollarChangePerformance }, unit)).toBe(direction);
});
