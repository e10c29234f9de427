import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';
import type { UiHoldingScreenStatsFieldsFragment } from '../../../../graphql/generated/operations';
import { DetailDrawer } from '../../../Strategy/shared/DetailDrawer';

type Stat = NonNullable<UiHoldingScreenStatsFieldsFragment['performanceStatsMeta']>[number];

/** A key figure; some explain themselves in a drawer. */
export const DetailRow = ({ icon, name, value, valueSecondary, moreInfoCta }: Omit<Stat, 'moreInfo'>) => {
  const trackEvent = useTrackEvent();
  const ink = useColorSetting_DEPRECATED('black-white');
  const { isOpen, toggle } = useToggle();
  const open = () => {
    void trackEvent('strategy-detail-row-info-pressed', { detailName: name });
    toggle();
  };
  return (
    <>
      <PressableOpacityV2
        active={Boolean(moreInfoCta)}
        onPress={moreInfoCta ? open : undefined}
        hitSlop={12}
        style={styles.row}
      >
        <View style={styles.start}>
          {icon && <SduiIcon icon={icon} width={24} height={24} fill={ink} />}
          <VelorText.BodyOne color="text.primary" numberOfLines={2} style={styles.name}>
            {name}
          </VelorText.BodyOne>
        </View>
        <View style={styles.end}>
          <VelorText.BodyOne color="text.primary" numberOfLines={2} style={styles.value}>
            {value}
          </VelorText.BodyOne>
          {valueSecondary ? <VelorText.Caption style={styles.value}>{valueSecondary}</VelorText.Caption> : null}
        </View>
      </PressableOpacityV2>
      {moreInfoCta && (
        <DetailDrawer
          show={isOpen}
          onDismiss={toggle}
          name={name}
          moreInfo={moreInfoCta}
          onDisclose={() => void trackEvent('detail-row-disclosure-pressed')}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1 },
  end: { flexShrink: 1, alignItems: 'flex-end' },
  value: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
