import { format } from 'date-fns';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { ENABLE_WEEKLY_OPTION_IN_RECURRING_SCHEDULER } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { newYorkDay } from '../../../../core/format/newYorkDay';
import { stringUtils } from '../../../../core/format/stringUtils';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { SelectV2 } from '../../../../design/widgets/select/SelectV2';
import { useRerenderOnReturn } from '../../../../navigation/useRefreshOnReturn';
import { FrequencyOption, getPrettyFrequencyText } from '../../../Funding/shared/frequency';
import { MonthDays } from './MonthDays';
import { MultipleOptionHorizontalSelector } from './MultipleOptionHorizontalSelector';
import { getNextWeeklyTransferFirstDate, workdays } from './weekdays';

type RecurringScheduleProps = {
  selectedFrequency: FrequencyOption;
  setSelectedFrequency: (frequency: FrequencyOption) => void;
  selectedDays: number[];
  setSelectedDays: (days: number[]) => void;
  selectedDayOfWeek: string;
  setSelectedDayOfWeek: (dayOfWeek: string) => void;
  showOneTimeOption: boolean;
  onSave: (frequency: FrequencyOption, days: number[]) => void;
  primaryCTAText?: string;
};

const { ONETIME, WEEKLY, BIWEEKLY, MONTHLY } = FrequencyOption;
const weekly = [
  { title: 'Weekly', frequency: WEEKLY },
  { title: 'Every other week', frequency: BIWEEKLY },
];

type WeekdayProps = { frequency: FrequencyOption; dayOfWeek: string; onChange: (dayOfWeek: string) => void };

const startText = (dayOfWeek: string, frequency: FrequencyOption) =>
  `Starting on ${format(getNextWeeklyTransferFirstDate(newYorkDay(new Date()), { dayOfWeek, frequency }), 'MMM. d, yyyy')}`;

const Weekday = ({ frequency, dayOfWeek, onChange }: WeekdayProps) => {
  useRerenderOnReturn();
  return (
    <>
      <Spacer.V spacing={4} />
      <MultipleOptionHorizontalSelector
        optionLabels={workdays.map(({ shortName }) => shortName)}
        selectedIndex={workdays.findIndex((day) => day.dayOfWeek === dayOfWeek)}
        handleSelectionChange={(index) => onChange(workdays[index]!.dayOfWeek)}
      />
      <Spacer.V spacing={3} />
      <VelorText.Caption>{startText(dayOfWeek, frequency)}</VelorText.Caption>
    </>
  );
};

/** Selects how often a deposit repeats. The parent holds the value. */
export const RecurringSchedule = ({
  selectedFrequency,
  setSelectedFrequency,
  selectedDays,
  setSelectedDays,
  selectedDayOfWeek,
  setSelectedDayOfWeek,
  showOneTimeOption,
  onSave,
  primaryCTAText = 'Save',
}: RecurringScheduleProps) => {
  const hasWeekly = useFeatureFlag(ENABLE_WEEKLY_OPTION_IN_RECURRING_SCHEDULER, false);
  const isMonthlyOnly = !hasWeekly && !showOneTimeOption;
  const keepMonthly = useEffectEvent(() => isMonthlyOnly && setSelectedFrequency(MONTHLY));
  useEffect(() => void keepMonthly(), [isMonthlyOnly]);

  const choose = (frequency: FrequencyOption) => {
    setSelectedDays(frequency === MONTHLY ? [1] : []);
    setSelectedFrequency(frequency);
  };
  const monthDays = <MonthDays days={selectedDays} onChange={setSelectedDays} />;
  const isMonthly = selectedFrequency === MONTHLY;
  const repeats = getPrettyFrequencyText(selectedFrequency, selectedDays, selectedDayOfWeek);
  return (
    <>
      {showOneTimeOption && (
        <>
          <SelectV2 title="One-Time" selected={selectedFrequency === ONETIME} onPress={() => choose(ONETIME)} />
          <Spacer.V spacing={4} />
        </>
      )}
      {hasWeekly &&
        weekly.map(({ title, frequency }) => (
          <SelectV2
            key={title}
            title={title}
            selected={selectedFrequency === frequency}
            onPress={() => choose(frequency)}
            overrideStyles={styles.card}
          >
            {selectedFrequency === frequency && (
              <Weekday frequency={frequency} dayOfWeek={selectedDayOfWeek} onChange={setSelectedDayOfWeek} />
            )}
          </SelectV2>
        ))}
      {isMonthlyOnly ? (
        monthDays
      ) : (
        <SelectV2 title="Monthly" selected={isMonthly} onPress={() => !isMonthly && choose(MONTHLY)}>
          {isMonthly && (
            <>
              <Spacer.V spacing={4} />
              {monthDays}
            </>
          )}
        </SelectV2>
      )}
      <View style={styles.toFoot} />
      <Spacer.V spacing={6} />
      <VelorText.BodyTwo color="text.secondary" style={styles.repeats}>
        {selectedFrequency === ONETIME ? 'Does not repeat' : `Repeats ${stringUtils.lowercaseFirstLetter(repeats)}`}
      </VelorText.BodyTwo>
      <Spacer.V spacing={4} />
      <Buttons.Primary
        text={primaryCTAText}
        active={!isMonthly || selectedDays.length > 0}
        onPress={() => onSave(selectedFrequency, selectedDays)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  card: { marginBottom: 16 },
  repeats: { textAlign: 'center' },
  toFoot: { flexGrow: 1 },
});
