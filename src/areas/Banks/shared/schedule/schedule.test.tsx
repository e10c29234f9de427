import { screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { renderPage } from '../../../../sdui/testing/renderPage';
import { FrequencyOption } from '../../../Funding/shared/frequency';
import { RecurringSchedule } from './RecurringSchedule';
import { getFirstPlannedDate, getNextWeeklyTransferFirstDate } from './weekdays';

let mockHasWeekly = true;
jest.mock('../../../../core/flags/reads', () => ({
  ...jest.requireActual('../../../../core/flags/reads'),
  useFeatureFlag: () => mockHasWeekly,
}));

const { WEEKLY, BIWEEKLY, MONTHLY } = FrequencyOption;

test.each([
  ['2026-03-11', 'Friday', BIWEEKLY, '2026-03-13'],
  ['2026-03-11', 'Wednesday', WEEKLY, '2026-03-11'],
  ['2026-03-11', 'Monday', WEEKLY, '2026-03-16'],
  ['2026-03-11', 'Monday', BIWEEKLY, '2026-03-23'],
  ['2026-03-08', 'Monday', BIWEEKLY, '2026-03-09'],
])('on %s the first %s of a %s deposit is %s', (today, dayOfWeek, frequency, expected) => {
  const first = getNextWeeklyTransferFirstDate(new Date(`${today}T12:00`), { dayOfWeek, frequency });
  expect(first.toDateString()).toBe(new Date(`${expected}T00:00`).toDateString());
});

test.each([
  ['2026-03-13', [1, 15], '2026-03-15'],
  ['2026-03-13', [13], '2026-04-13'],
  ['2026-01-31', [31], '2026-02-28'],
  ['2026-02-27', [30], '2026-02-28'],
])('on %s the first of the days %s is %s', (today, days, expected) => {
  const first = getFirstPlannedDate(new Date(`${today}T12:00`), { style: 'days', days });
  expect(first?.toDateString()).toBe(new Date(`${expected}T00:00`).toDateString());
});

const onSave = jest.fn();
const Schedule = ({ start, showOneTimeOption = true }: { start: FrequencyOption; showOneTimeOption?: boolean }) => {
  const [selectedFrequency, setSelectedFrequency] = useState(start);
  const [selectedDays, setSelectedDays] = useState<number[]>([]);
  const [selectedDayOfWeek, setSelectedDayOfWeek] = useState('Monday');
  return (
    <RecurringSchedule
      {...{ selectedFrequency, setSelectedFrequency, selectedDays, setSelectedDays }}
      {...{ selectedDayOfWeek, setSelectedDayOfWeek, showOneTimeOption, onSave }}
    />
  );
};

const press = (name: string) => userEvent.press(screen.getByLabelText(name));

test('a monthly schedule takes up to four days, and describes them in words', async () => {
  mockHasWeekly = true;
  await renderPage(<Schedule start={WEEKLY} />);
  expect(screen.getByText('Repeats weekly on Mondays')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Monthly'));
  expect(screen.getByText('Repeats monthly on the 1st')).toBeOnTheScreen();
  for (const day of ['Last Day of the Month', 'Day 15', 'Day 9', 'Day 20']) await press(day);
  expect(screen.getByText('Repeats monthly on the 1st, 9th, 15th, and last day')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Save'));
  expect(onSave).toHaveBeenLastCalledWith(MONTHLY, [1, 9, 15, 31]);
});

test('a schedule with only the monthly option needs a day before it can be saved', async () => {
  mockHasWeekly = false;
  onSave.mockClear();
  await renderPage(<Schedule start={WEEKLY} showOneTimeOption={false} />);
  await userEvent.press(screen.getByText('Save'));
  expect(onSave).not.toHaveBeenCalled();
  await press('Day 2');
  await userEvent.press(screen.getByText('Save'));
  expect(onSave).toHaveBeenCalledWith(MONTHLY, [2]);
});

test('the first day of a schedule is updated once it has passed', async () => {
  mockHasWeekly = true;
  jest.useFakeTimers({ now: new Date('2026-03-13T12:00'), advanceTimers: true });
  const { setFocused } = await renderPage(<Schedule start={WEEKLY} />);
  expect(screen.getByText('Starting on Mar. 16, 2026')).toBeOnTheScreen();
  jest.setSystemTime(new Date('2026-03-18T12:00'));
  await setFocused(false);
  await setFocused(true);
  expect(screen.getByText('Starting on Mar. 23, 2026')).toBeOnTheScreen();
  jest.useRealTimers();
});
