import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import type { GiftDashboardInfo } from '../../shared/giftsState';

type DetailProps = { icon: ReactNode; title: string; subtitle: string };

const DashboardDetail = ({ icon, title, subtitle }: DetailProps) => (
  <View style={styles.detail}>
    {icon}
    <View style={styles.texts}>
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
    </View>
  </View>
);

export const DashboardInfo = ({ info: { title, subtitle, details } }: { info: GiftDashboardInfo }) => {
  const backgroundColor = useColorSetting_DEPRECATED('gifts.details-bg');
  const { strategy, expiration } = details ?? {};
  return (
    <View style={styles.info}>
      <VelorText.Heading2>{title}</VelorText.Heading2>
      {subtitle ? (
        <>
          <Spacer.V spacing={2} />
          <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
        </>
      ) : null}
      {strategy || expiration ? (
        <View style={[styles.box, { backgroundColor }]}>
          {strategy && <DashboardDetail icon={<VelorIcon.Invest />} {...strategy} />}
          {expiration && <DashboardDetail icon={<VelorIcon.PendingTransaction />} {...expiration} />}
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  info: { paddingHorizontal: 20, paddingBottom: 28 },
  box: { borderRadius: 8, padding: 16, marginTop: 20, gap: 16 },
  detail: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
