import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import type { ColorToken } from '../../../../design/foundations/theme/palettes';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import type { BreakdownEntry } from './schema';

type BreakdownItemProps = BreakdownEntry & {
  iconColor: ColorToken;
  keyTextColorSetting: ColorToken;
  valueTextColorSetting: ColorToken;
};

/** Figure of a fund, with its explanation. */
export const BreakdownItem = ({
  label,
  value,
  moreInfo,
  iconColor,
  keyTextColorSetting,
  valueTextColorSetting,
}: BreakdownItemProps) => {
  const trackEvent = useTrackEvent();
  const { isOpen, toggle } = Drawer.useToggle();
  const icon = <VelorIcon.InformationCircle width={16} height={16} colorSetting={iconColor} />;
  const close = () => {
    toggle();
    void trackEvent('BreakdownItemDismiss--tap', { ...moreInfo });
  };
  return (
    <>
      <Row.SpaceBetween style={styles.row}>
        <VelorText.BodyTwo color={keyTextColorSetting} style={styles.label}>
          {label}
        </VelorText.BodyTwo>
        <View style={styles.value}>
          <VelorText.BodyTwo color={valueTextColorSetting}>{value}</VelorText.BodyTwo>
          {moreInfo ? (
            <PressableOpacityV2 accessibilityLabel="More information" onPress={toggle} hitSlop={12}>
              {icon}
            </PressableOpacityV2>
          ) : (
            icon
          )}
        </View>
      </Row.SpaceBetween>
      {moreInfo && (
        <Drawer show={isOpen} onDismiss={close} label={moreInfo.title}>
          <VelorText.Heading2>{moreInfo.title}</VelorText.Heading2>
          <Spacer.V spacing={2} />
          <VelorText.BodyTwo color="text.secondary">{moreInfo.body}</VelorText.BodyTwo>
          <Spacer.V spacing={6} />
          <VDLButton variant="primary" text="Got It" onPress={close} />
        </Drawer>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 20, gap: 12 },
  label: { flexShrink: 1 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
