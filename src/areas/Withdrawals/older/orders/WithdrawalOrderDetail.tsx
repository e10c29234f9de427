import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../../core/format/numberFormat';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { Animations } from '../../../../design/widgets/animations/Animations';
import { CryptoIconLoader } from './CryptoIconLoader';
import { Hourglass } from './Hourglass';
import type { Order } from './useWithdrawalReceipt';

const StatusIcon = ({ status }: Pick<Order, 'status'>) => {
  if (status === 'completed') return <VelorIcon.Checkmark complete />;
  return status === 'executing' ? <CryptoIconLoader /> : <Hourglass />;
};

/** Sale of one asset. `idx` is its position among orders of the same status, which appear one by one. */
export const WithdrawalOrderDetail = ({ symbol, name, price, quantity, status, idx }: Order & { idx: number }) => {
  const backgroundColor = useColorSetting_DEPRECATED('orderDetailBackground');
  if (symbol === 'USD') return null;
  return (
    <Animations.Fade animate instant={false} duration={400} delay={100 * idx}>
      <View style={[styles.card, { backgroundColor }]}>
        <StatusIcon status={status} />
        <View style={styles.asset}>
          <VelorText.SubtitleOne numberOfLines={1} style={styles.name}>
            {name}
          </VelorText.SubtitleOne>
          <VelorText.Caption>{symbol}</VelorText.Caption>
        </View>
        {status === 'completed' ? (
          <View style={styles.state}>
            <VelorText.SubtitleOne color="states.success">{`${quantity} ${symbol}`}</VelorText.SubtitleOne>
            <VelorText.Caption>{`${numberFormat.formatAsDollars(price ?? 0)} / ${symbol}`}</VelorText.Caption>
          </View>
        ) : (
          <VelorText.Caption>Pending</VelorText.Caption>
        )}
      </View>
      <Spacer.V spacing={2} />
    </Animations.Fade>
  );
};

const styles = StyleSheet.create({
  card: {
    height: 72,
    borderRadius: 4,
    paddingVertical: 10,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  asset: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  name: { flexShrink: 1 },
  state: { alignItems: 'flex-end' },
});
