import { type PropsWithChildren, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { Shakeable, type ShakeHandle } from '../../../../design/widgets/animations/Shakeable';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';

type PickerBaseProps = PropsWithChildren<{
  eyebrow: string;
  title: string;
  showDrawer: boolean;
  setShowDrawer: (show: boolean) => void;
  /** Shakes the title. */
  ref?: Ref<ShakeHandle>;
}>;

/** Box with the current choice. A press opens a drawer. */
export const PickerBase = ({ eyebrow, title, showDrawer, setShowDrawer, ref, children }: PickerBaseProps) => {
  const borderColor = useColor('surface.divider');
  const backgroundColor = useColor('surface.background');
  return (
    <View style={styles.share}>
      <PressableOpacityV2 onPress={() => setShowDrawer(true)} style={[styles.box, { borderColor }]}>
        <View style={[styles.eyebrow, { backgroundColor }]}>
          <VelorText.Caption color="text.tertiary">{eyebrow}</VelorText.Caption>
        </View>
        <Shakeable ref={ref}>
          <VelorText.Button color="text.primary" numberOfLines={1}>
            {title}
          </VelorText.Button>
        </Shakeable>
      </PressableOpacityV2>
      <Drawer.Short show={showDrawer} onDismiss={() => setShowDrawer(false)}>
        {children}
        <Spacer.V spacing={10} />
      </Drawer.Short>
    </View>
  );
};

const styles = StyleSheet.create({
  share: { flex: 1 },
  box: { borderWidth: 1, borderRadius: 4, padding: 16 },
  eyebrow: { position: 'absolute', top: -9, left: 12, paddingHorizontal: 4 },
});
