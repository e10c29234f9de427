/*
 * Exercises the three page guards through readBody, then the percent display of fees and the
 * selection made for the schedule drawer. Small builders start from one valid strategy or question
 * and let a case replace parts of it, so a rejected row points at the rule it breaks. The last two
 * tests need no guard: they feed plain values to getFeeValue and chooseShown and compare the
 * results.
 */
import {
  isAnswerNode,
  isFeesFaqScreenContent,
  isFeesScheduleScreenContent,
  isVelorFeesScreenContent,
  readBody,
} from './bodies';
import { chooseShown } from './FeeExplainerScheduleDrawer';
import { getFeeValue } from './Schedule';

const strategy = { strategyKey: 'corestone', displayName: 'Corestone', fees: {} };
const text = { type: 'text', text: 'A' };
/**
 * `changes` is spread last and so wins over the valid defaults. An empty `strategiesFees` is still
 * a valid schedule.
 */
const schedule = (changes: object) => ({ strategiesFees: [strategy], feesLabels: [], ...changes });
const withFee = (fee: unknown) => schedule({ strategiesFees: [{ ...strategy, fees: { advisory: fee } }] });
const withAnswer = (...answer: unknown[]) => ({ questions: [{ question: 'Why?', answer }] });

// Nulls are removed before the guard runs, also inside nested objects: the fee `{ fee: null,
// disclaimerId: null }` has to reach isFee as `{}` to be accepted. The cast gives three guards
// with different body types one common signature for the table.
test.each([
  [isFeesScheduleScreenContent, true, schedule({ strategiesFees: [] })],
  [isFeesScheduleScreenContent, true, schedule({ feesDisclaimers: null, intro: null })],
  [isFeesScheduleScreenContent, true, withFee({ fee: null, disclaimerId: null })],
  [isFeesScheduleScreenContent, false, withFee({ fee: '0.0025' })],
  [isFeesScheduleScreenContent, false, schedule({ strategiesFees: [{ ...strategy, displayName: '' }] })],
  [isFeesScheduleScreenContent, false, schedule({ strategiesFees: [{ ...strategy, fees: [] }] })],
  [isFeesScheduleScreenContent, false, schedule({ intro: 'Fees' })],
  [isFeesScheduleScreenContent, false, schedule({ feesDisclaimers: [{ disclaimerId: 'a', disclaimer: '' }] })],
  [isVelorFeesScreenContent, true, {}],
  [isVelorFeesScreenContent, true, { callout: { title: 'New', badge: null, body: null, backgroundImage: null } }],
  [isVelorFeesScreenContent, false, { callout: { title: 'New', backgroundImage: { assetUri: { light: 'a.png' } } } }],
  [isVelorFeesScreenContent, false, { info: { title: 1, body: [] } }],
  [isVelorFeesScreenContent, false, { info: { title: 'Fees' } }],
  [isVelorFeesScreenContent, false, []],
  [isFeesFaqScreenContent, true, { ...withAnswer({ type: 'video', text: '' }), intro: [text], disclaimer: null }],
  [isFeesFaqScreenContent, false, withAnswer(text, { type: 'link', text: 'More' })],
  [isFeesFaqScreenContent, false, { ...withAnswer(text), intro: [{ type: 'video', text: 'A' }] }],
  [isFeesFaqScreenContent, false, null],
] as [(value: unknown) => value is object, boolean, unknown][])('%p returns %p for %j', (isBody, isAccepted, body) => {
  expect(readBody(body, isBody) !== undefined).toBe(isAccepted);
});

// Calls the guard directly, without readBody, so that the null action really reaches it.
test('a link without an action is not a valid answer', () => {
  expect([isAnswerNode(null), isAnswerNode({ type: 'link', text: 'A', action: null })]).toEqual([false, false]);
});

// Zero must not be taken for a missing fee, hence the separate results 'Free' and '--'. The
// fraction 0.00125 is 0.125 percent and pins down the rounding to two decimals.
test('a fee is shown in percent, a fee of zero as free, an unknown fee as dashes', () => {
  expect([0.0025, 0.01, 0.00125, 0, undefined].map((fee) => getFeeValue({ fee }))).toEqual([
    '0.25%',
    '1.00%',
    '0.13%',
    'Free',
    '--',
  ]);
});

// No fee refers to 'general', so that footnote stays whatever is chosen, while 'other' goes away
// together with uplands. Leaving out the keys means every strategy, an empty list means none.
test('only the requested strategies are listed, with their footnotes and the general one', () => {
  const footnote = (disclaimerId: string) => ({ disclaimerId, disclaimer: disclaimerId });
  const content = {
    strategiesFees: [
      { ...strategy, fees: { advisory: { disclaimerId: 'half' } } },
      { ...strategy, strategyKey: 'uplands', fees: { advisory: { disclaimerId: 'other' } } },
    ],
    feesDisclaimers: ['other', 'half', 'general'].map(footnote),
  };
  const shown = (strategyKeys?: string[]) => {
    const { strategiesFees, feesDisclaimers } = chooseShown(content, strategyKeys);
    return [strategiesFees.length, feesDisclaimers.map(({ disclaimerId }) => disclaimerId).join()];
  };
  expect([shown(), shown(['corestone']), shown([])]).toEqual([
    [2, 'other,half,general'],
    [1, 'half,general'],
    [0, 'general'],
  ]);
});
