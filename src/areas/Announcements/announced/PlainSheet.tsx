import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useVelorDrawerStyle } from '../../../design/widgets/drawer/drawerStyle';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';

type PlainSheetProps = DrawerControls & {
  label: string;
  /** Rendered above the whole screen, not only above the sheet. */
  above?: ReactNode;
  children: ReactNode;
};

/** Drawer that doesn't scroll, for content that always fits on the screen. */
export const PlainSheet = ({ above, children, ...drawer }: PlainSheetProps) => {
  const sheet = useVelorDrawerStyle();
  const backgroundColor = useColor('surface.Z1');
  return (
    <Drawer.Base {...drawer} opacity="on">
      <View testID="drawer" style={[sheet, styles.sheet, { backgroundColor }]}>
        {children}
      </View>
      {above}
    </Drawer.Base>
  );
};

const styles = StyleSheet.create({ sheet: { paddingTop: 12, paddingHorizontal: 20 } });
