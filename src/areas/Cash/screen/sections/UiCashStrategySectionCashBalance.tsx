/*
 * Shows the cash balance on the strategy screen, with the subtitle above the amount on the left,
 * an optional chip on the right and an optional disclaimer below. The texts are shown as they
 * arrive in the section; nothing is computed or formatted here.
 */
import { StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiCashStrategySectionCashBalanceFieldsFragment } from '../../../../graphql/generated/operations';
import { Chip } from '../../../../sdui/cards/Chip';

/**
 * A missing or empty disclaimer takes its spacer away with it, so no gap is left under the
 * balance.
 */
export const UiCashStrategySectionCashBalance = ({
  section: { balance, subtitle, disclaimer, chip },
}: {
  section: UiCashStrategySectionCashBalanceFieldsFragment;
}) => (
  <VelorPadded horizontalOnly useFlex={false}>
    <Row.SpaceBetween style={styles.row}>
      <View style={styles.figures}>
        <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
        <VelorText.MoneyFour>{balance}</VelorText.MoneyFour>
      </View>
      {chip && <Chip {...chip} />}
    </Row.SpaceBetween>
    {disclaimer ? (
      <>
        <Spacer.V spacing={2} />
        <VelorText.Caption>{disclaimer}</VelorText.Caption>
      </>
    ) : null}
  </VelorPadded>
);

/**
 * The figures may shrink, so a long subtitle wraps instead of pushing the chip off the row;
 * flex-start keeps the chip level with the subtitle.
 */
const styles = StyleSheet.create({ row: { alignItems: 'flex-start', gap: 12 }, figures: { flexShrink: 1 } });
