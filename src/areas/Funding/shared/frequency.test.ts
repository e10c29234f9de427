import { FrequencyOption, getFrequency, getOrdinalStr, getPrettyFrequencyText } from './frequency';
import type { FundingRecurrence } from './fundingState';

const schedules: [FundingRecurrence | null, string][] = [
  [null, 'onetime'],
  [{ style: 'days', days: [1] }, 'monthly'],
  [{ style: 'interval', intervalPeriod: 'week', intervalCount: 1 }, 'weekly'],
  [{ style: 'interval', intervalPeriod: 'week', intervalCount: 2 }, 'biweekly'],
  [{ style: 'interval', intervalPeriod: 'week', intervalCount: 3 }, 'onetime'],
];

test.each(schedules)('the schedule %j is %s', (schedule, option) => expect(getFrequency(schedule)).toBe(option));

const { MONTHLY, WEEKLY, BIWEEKLY, ONETIME } = FrequencyOption;

test.each([
  [ONETIME, [], undefined, 'One-time Deposit'],
  [WEEKLY, [], undefined, 'Weekly'],
  [BIWEEKLY, [], 'Friday', 'Every other week on Fridays'],
  [MONTHLY, [], undefined, 'Monthly on ...'],
  [MONTHLY, [31], undefined, 'Monthly on the last day'],
  [MONTHLY, [31, 15], undefined, 'Monthly on the 15th and last day'],
  [MONTHLY, [1, 8, 15, 22], undefined, 'Monthly on the 1st, 8th, 15th, and 22nd'],
])('%s on %j %s reads "%4$s"', (option, days, dayOfWeek, text) =>
  expect(getPrettyFrequencyText(option, days, dayOfWeek)).toBe(text),
);

test('days that no month has are refused', () => {
  expect([2, 3, 11, 12, 13, 21, 23, 31].map(getOrdinalStr)).toEqual('2nd 3rd 11th 12th 13th 21st 23rd 31st'.split(' '));
  expect(() => getOrdinalStr(32)).toThrow('invalid date!');
});
