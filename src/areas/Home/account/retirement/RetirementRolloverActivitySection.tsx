import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { SduiImage, type ServerImage } from '../../../../design/server/SduiImage';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { useRecentRetirementActivity } from './useRecentRetirementActivity';

type Row = NonNullable<ReturnType<typeof useRecentRetirementActivity>['rows']>[number];

/** Icon of the provider beside our own. */
const Partners = ({ logo }: { logo: ServerImage }) => {
  const borderColor = useColor('surface.background');
  return (
    <View style={styles.partners}>
      <View style={styles.logo}>
        <SduiImage imageAsset={logo} width={32} height={32} style={styles.logo} />
      </View>
      <View style={[styles.logo, styles.own, { borderColor, backgroundColor: useColor('text.primary') }]}>
        <VelorText.SubtitleTwo color="surface.background">V</VelorText.SubtitleTwo>
      </View>
    </View>
  );
};

const RetirementActivityRow = ({ header, logo, viewAction }: Row) => (
  <View style={styles.row}>
    {logo && <Partners logo={logo} />}
    <VelorText.BodyOne style={styles.header}>{header}</VelorText.BodyOne>
    {viewAction && <VelorText.Button>{viewAction.text}</VelorText.Button>}
  </View>
);

/** The rollovers that are on their way into a retirement account, or have just arrived. */
export const RetirementRolloverActivitySection = ({ accountId }: { accountId: string }) => {
  const { shouldShow, rows } = useRecentRetirementActivity({ accountId });
  const handleUiAction = useHandleUiAction();
  if (!shouldShow) return null;
  return (
    <View style={styles.cards}>
      {rows.map((row, index) => (
        <PressableOpacityV2 key={row.transferId ?? index} onPress={() => handleUiAction(row.viewAction?.action)}>
          <BorderedBox>
            <RetirementActivityRow {...row} />
          </BorderedBox>
        </PressableOpacityV2>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  cards: { gap: 12 },
  row: {
    minHeight: 54,
    paddingVertical: 8,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  header: { flex: 1 },
  partners: { flexDirection: 'row' },
  logo: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
  own: { marginLeft: -10, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
});
