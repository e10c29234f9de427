import { StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import type { MonthlySummary } from './schema';
import { type GoToScreen, ScreenType } from './useScreenStack';
import { YieldboxEarningsIcon } from './YieldboxEarningsIcon';

/** Type of the row with earnings that are not paid yet. */
const PENDING = 'interest_pending';

type LineItemProps = { label: string; value: string; isPending: boolean; onExplain: () => void };

const LineItem = ({ label, value, isPending, onExplain }: LineItemProps) => {
  const iconColor = useColor('icon.secondary');
  return (
    <>
      {isPending && <Divider />}
      <Row.SpaceBetween style={styles.row}>
        <View style={styles.label}>
          <VelorText.BodyTwo style={styles.shrinking}>{label}</VelorText.BodyTwo>
          {isPending && <Buttons.Icon icon="InfoCircle" color={iconColor} hitSlop={12} onPress={onExplain} />}
        </View>
        <VelorText.BodyTwo>{value}</VelorText.BodyTwo>
      </Row.SpaceBetween>
    </>
  );
};

type EarningsSummaryProps = Pick<MonthlySummary, 'title' | 'lineItems'> & { goToScreen: GoToScreen };

/** Earnings of one month. */
export const EarningsSummary = ({ title, lineItems, goToScreen }: EarningsSummaryProps) => {
  const borderColor = useColor('surface.divider');
  const accent = useColor('button.accent');
  return (
    <>
      <View style={styles.head}>
        <YieldboxEarningsIcon />
        <Spacer.V spacing={5} />
        <VelorText.Heading2 centered>{title}</VelorText.Heading2>
      </View>
      <BorderedBox style={styles.table}>
        {lineItems.map(({ key, ...item }) => (
          <LineItem
            key={key}
            {...item}
            isPending={key === PENDING}
            onExplain={() => goToScreen(ScreenType.HOW_EARNINGS_WORK)}
          />
        ))}
      </BorderedBox>
      <Spacer.V spacing={5} />
      <VDLButton
        variant="secondary"
        text="View Breakdown"
        textColor={accent}
        style={{ borderColor }}
        onPress={() => goToScreen(ScreenType.BREAKDOWN)}
      />
      <Spacer.V spacing={5} />
    </>
  );
};

const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingTop: 40, paddingBottom: 32 },
  table: { padding: 16, gap: 16 },
  row: { gap: 12 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
});
