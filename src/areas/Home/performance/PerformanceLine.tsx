import { StyleSheet } from 'react-native';

import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { ChangeArrow } from './ChangeArrow';
import { SetPerformanceSettingsButton } from './SetPerformanceSettingsButton';
import { type Periods, useShownChange } from './shownChange';

/** The line below a total: its change, the name of the period, and the button that changes both. */
export const PerformanceLine = ({ periods }: { periods: Periods }) => {
  const change = useShownChange(periods);
  if (!change) return null;
  return (
    <Row.SpaceBetween style={styles.line}>
      <Row style={styles.change}>
        <ChangeArrow direction={change.direction} size={12} />
        <VelorText.BodyOne color="text.secondary" style={styles.text}>
          {`${change.magnitude} ${change.period.label ?? ''}`}
        </VelorText.BodyOne>
      </Row>
      <SetPerformanceSettingsButton periods={periods} />
    </Row.SpaceBetween>
  );
};

const styles = StyleSheet.create({
  line: { minHeight: 28 },
  change: { flexShrink: 1, gap: 3 },
  text: { flexShrink: 1 },
});
