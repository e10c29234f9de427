import { StyleSheet } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { getPendingTransfers } from '../../../core/accounts/current';
import { numberFormat } from '../../../core/format/numberFormat';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Flex } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';

type FirstInvestment = { id: string; accountId: string; amount: number };

/** Banner about a first investment that waits for the investor's documents. */
export const PendingFirstInvestment = () => {
  const dispatch = useDispatch();
  const borderColor = useColorSetting_DEPRECATED('divider');
  const summary = useSelector(getPendingTransfers)[0]?.summary;
  if (!summary) return null;
  const { id, accountId, amount } = summary as FirstInvestment;
  const open = () => dispatch(admin.setCurrentTransaction({ accountId, movementId: id }));
  return (
    <VelorPadded paddingVal={3} horizontalPaddingVal={5} useFlex={false}>
      <PressableOpacityV2 onPress={open} style={[styles.row, { borderColor }]}>
        <Flex>
          <VelorText.SubtitleTwo>First Investment</VelorText.SubtitleTwo>
          <VelorText.Caption>Pending</VelorText.Caption>
        </Flex>
        <VelorText.BodyOne>{numberFormat.formatAsDollars(amount)}</VelorText.BodyOne>
      </PressableOpacityV2>
    </VelorPadded>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, borderTopWidth: 1, borderBottomWidth: 1 },
});
