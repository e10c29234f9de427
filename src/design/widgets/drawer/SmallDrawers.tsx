import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useColor } from '../../foundations/theme/colors';
import { VelorPadded } from '../basics/VelorPadded';
import { SheetModal, type SheetModalProps } from '../modals/SheetModal';
import { useVelorDrawerStyle } from './drawerStyle';

type ShortDrawerProps = Omit<SheetModalProps, 'modalStyle' | 'opacity'> & {
  /** Stays visible below the scrolling content. */
  footer?: ReactNode;
};

/** As high as its content, which scrolls if it is too long for the screen. */
export const ShortDrawer = ({ children, footer, ...modal }: ShortDrawerProps) => {
  const sheet = useVelorDrawerStyle();
  const backgroundColor = useColor('surface.Z1');
  return (
    <SheetModal {...modal} opacity="on">
      <View testID="drawer" style={[sheet, styles.short, { backgroundColor }]}>
        <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled" style={styles.scroll}>
          <VelorPadded horizontalOnly flex={0}>
            {children}
          </VelorPadded>
        </ScrollView>
        {footer && (
          <View style={styles.footer}>
            <VelorPadded horizontalOnly flex={0}>
              {footer}
            </VelorPadded>
          </View>
        )}
      </View>
    </SheetModal>
  );
};

/** Centres the caller's content on the screen. */
export const FloatingDrawer = (props: Omit<SheetModalProps, 'modalStyle'>) => (
  <SheetModal {...props} modalStyle={styles.floating} />
);

const styles = StyleSheet.create({
  short: { maxHeight: '90%' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  footer: { paddingTop: 16 },
  floating: { flexDirection: 'column', justifyContent: 'center' },
});
