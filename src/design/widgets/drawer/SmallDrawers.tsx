import { StyleSheet, View } from 'react-native';

import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { VelorPadded } from '../basics/VelorPadded';
import { SheetModal, type SheetModalProps } from '../modals/SheetModal';
import { useVelorDrawerStyle } from './drawerStyle';

type ShortDrawerProps = Omit<SheetModalProps, 'modalStyle' | 'opacity'>;

/** As high as its content, which does not scroll. */
export const ShortDrawer = ({ children, ...modal }: ShortDrawerProps) => {
  const sheet = useVelorDrawerStyle();
  const backgroundColor = useColorSetting_DEPRECATED('background');
  return (
    <SheetModal {...modal} opacity="on">
      <View testID="drawer" style={[sheet, styles.short, { backgroundColor }]}>
        <VelorPadded horizontalOnly flex={0}>
          {children}
        </VelorPadded>
      </View>
    </SheetModal>
  );
};

/** The caller's own content in the middle of the screen. */
export const FloatingDrawer = (props: Omit<SheetModalProps, 'modalStyle'>) => (
  <SheetModal {...props} modalStyle={styles.floating} />
);

const styles = StyleSheet.create({
  short: { maxHeight: '100%' },
  floating: { flexDirection: 'column', justifyContent: 'center' },
});
