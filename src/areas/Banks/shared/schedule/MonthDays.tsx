import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';

const MAX_DAYS = 4;
const LAST_DAY = 31;
const weeks = Array.from({ length: 5 }, (_, week) => Array.from({ length: 7 }, (__, day) => week * 7 + day + 1));

type DayProps = { isChosen: boolean; isFull: boolean; onPress: () => void };

const Day = ({ day, isChosen, isFull, onPress }: DayProps & { day: number }) => {
  const chosenColor = useColor('states.selected');
  const free = isFull ? 'text.tertiary' : 'text.secondary';
  return (
    <PressableOpacityV2 role="checkbox" aria-checked={isChosen} aria-label={`Day ${day}`} onPress={onPress}>
      <View style={[styles.badge, isChosen && { backgroundColor: chosenColor }]}>
        <VelorText.BodyTwo color={isChosen ? 'text.onButton.primary' : free}>{day}</VelorText.BodyTwo>
      </View>
    </PressableOpacityV2>
  );
};

const LastDay = ({ isChosen, isFull, onPress }: DayProps) => {
  const chosenColor = useColor('states.selected');
  const borderColor = useColor('states.placeholder');
  const markColor = useColor('text.onButton.primary');
  return (
    <Row style={isFull && !isChosen && styles.faint}>
      <PressableOpacityV2
        role="checkbox"
        aria-checked={isChosen}
        aria-label="Last Day of the Month"
        onPress={onPress}
        hitSlop={12}
        style={[styles.box, isChosen ? { backgroundColor: chosenColor } : { borderWidth: 1, borderColor }]}
      >
        {isChosen && <VelorIcon.Checkmark checkmarkOnly width={16} height={16} fill={markColor} />}
      </PressableOpacityV2>
      <Spacer.H spacing={2} />
      <VelorText.BodyTwo>Last Day of the Month</VelorText.BodyTwo>
    </Row>
  );
};

type MonthDaysProps = { days: number[]; onChange: (days: number[]) => void };

/** Selects up to four days of a month: any from the 1st to the 30th, or its last day. */
export const MonthDays = ({ days, onChange }: MonthDaysProps) => {
  const isFull = days.length >= MAX_DAYS;
  const toggle = (day: number) => {
    if (days.includes(day)) onChange(days.filter((other) => other !== day));
    else if (!isFull) onChange([...days, day].sort((one, other) => one - other));
  };
  const propsOf = (day: number): DayProps => ({
    isChosen: days.includes(day),
    isFull,
    onPress: () => toggle(day),
  });
  return (
    <>
      <VelorText.Caption>Choose up to four days to repeat</VelorText.Caption>
      <Spacer.V spacing={2} />
      {weeks.map((week) => (
        <View key={week[0]} style={styles.week}>
          {week.map((day) => (
            <View key={day} style={styles.cell}>
              {day < LAST_DAY && <Day day={day} {...propsOf(day)} />}
            </View>
          ))}
        </View>
      ))}
      <Spacer.V spacing={2} />
      <LastDay {...propsOf(LAST_DAY)} />
    </>
  );
};

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  cell: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  badge: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  box: { width: 20, height: 20, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.6 },
});
