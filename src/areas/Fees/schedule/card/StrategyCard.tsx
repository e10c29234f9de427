/*
 * Draws a bordered card with a strategy's icon and names at the top and its fee table below. The
 * card uses up the icon and the organization name itself and hands the remaining fields to the
 * table.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { StackedStrategyIcons } from '../../../../design/server/StackedStrategyIcons';
import { StrategyIcon } from '../../../../design/server/StrategyIcon';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import type { StrategyFeeData } from '../types';
import { StrategyExpensesTable } from './Table';

/**
 * Chooses between a stack of icons and a single one.
 */
const CardIcon = ({ backgroundColor, icon, icons }: NonNullable<StrategyFeeData['strategyIcon']>) => {
  // A missing list and an empty one both fall through to the single icon. With two icons in the
  // list, the stack is shown even if a single icon is set too.
  if (icons?.length) {
    return <StackedStrategyIcons icons={icons as never} variant="small" iconBackgroundColor={backgroundColor} />;
  }
  // A null icon renders nothing.
  return icon && <StrategyIcon icon={icon} iconBackgroundColor={backgroundColor} />;
};

/** One strategy of an investment, with its fees. */
export const StrategyCard = ({ strategyIcon, organizationName, ...fees }: StrategyFeeData) => (
  <BorderedBox style={styles.card}>
    <View style={styles.head}>
      {strategyIcon && <CardIcon {...strategyIcon} />}
      <View style={styles.names}>
        {Boolean(organizationName) && <VelorText.Caption>{organizationName}</VelorText.Caption>}
        <VelorText.BodyOne role="heading">{fees.strategyName}</VelorText.BodyOne>
      </View>
    </View>
    <StrategyExpensesTable {...fees} />
  </BorderedBox>
);

const styles = StyleSheet.create({
  card: { padding: 16, gap: 20 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
});
