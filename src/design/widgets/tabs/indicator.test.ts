import { barsUnderLabels } from './indicator';

test('two bars cover labels of similar length', () => {
  expect(barsUnderLabels([80, 100, 90])).toEqual([
    { width: 48, left: [20, 100, 200] },
    { width: 20, left: [48, 148, 238] },
  ]);
});

test('one bar is stretched under labels of very different length', () => {
  expect(barsUnderLabels([40, 140])).toEqual([{ width: 1, left: [24, 114], stretch: [8, 108] }]);
});

test('a single tab has a plain bar as wide as its label', () => {
  expect(barsUnderLabels([90])).toEqual([{ width: 58, left: [20] }]);
});
