import { StyleSheet, View } from 'react-native';

import { SUPPORT_EMAIL } from '../../../../core/links';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { useInvestmentSourcesQuery } from '../../../../graphql/generated/operations';
import { showAlert } from '../../../../platform/alert';
import { useBankLinking } from '../../../Banks/shared/useBankLinking';
import { useFundingFlowContext } from '../../shared/useFundingFlowContext';
import { useInvestmentSource } from './useInvestmentSource';

/** Links a bank without leaving the page. It pays from then on. */
export const AddBankItem = () => {
  const { accountId = '' } = useFundingFlowContext().state;
  const { refetch } = useInvestmentSourcesQuery({ variables: { accountId } });
  const { set } = useInvestmentSource();
  const { initiate, isLoading } = useBankLinking({
    accountId,
    onSuccess: async ({ sourceId }) => {
      await refetch();
      set({ sourceType: 'external', sourceId });
    },
    onError: () =>
      showAlert(
        'Bank link error',
        `There was an error adding your bank account. Please try again later or contact ${SUPPORT_EMAIL}`,
      ),
  });
  const borderColor = useColor('surface.divider');
  return (
    <PressableOpacityV2 active={!isLoading} onPress={initiate} style={[styles.row, { borderColor }]}>
      {isLoading ? <Spinner /> : <VelorIcon.AddCircle width={24} height={24} colorSetting="text.primary" />}
      <View style={styles.title}>
        <VelorText.SubtitleOne>{isLoading ? 'Linking Bank...' : 'Add Bank'}</VelorText.SubtitleOne>
      </View>
      <VelorIcon.ChevronRight width={14} height={20} />
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 72, borderTopWidth: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: 12 },
});
