import { StyleSheet } from 'react-native';

import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { ChangeArrow } from './ChangeArrow';
import { PerformanceLoaderBox } from './PerformanceLoaderBox';
import { type Periods, useShownChange } from './shownChange';

/** Change of an account: a placeholder while `periods` is null, nothing if there is no change. */
export const AccountPerformance = ({ periods }: { periods: Periods }) => {
  const change = useShownChange(periods);
  if (!periods) return <PerformanceLoaderBox />;
  if (!change?.period.percentPerformance || !change.period.dollarChangePerformance) return null;
  return (
    <Row.JustifyEnd style={styles.row}>
      <ChangeArrow direction={change.direction} size={9} />
      <VelorText.Caption style={styles.text}>{change.magnitude}</VelorText.Caption>
    </Row.JustifyEnd>
  );
};

const styles = StyleSheet.create({ row: { gap: 2 }, text: { letterSpacing: 0 } });
