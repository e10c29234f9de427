import { StyleSheet, View } from 'react-native';

import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { DrawerFooter } from '../../../../design/widgets/drawer/DrawerFooter';
import type { DrawerControls } from '../../../../sdui/globalDrawer/registry';
import { Body } from './Body';
import { Footer } from './Footer';
import { Header } from './Header';
import { ImageCloseButton } from './ImageCloseButton';
import type { TreasuryGTMProps } from './schema';

/** Announces the strategy for government bonds. */
export const TreasuryGTMAnnouncement = ({ show, onDismiss, ...content }: DrawerControls & TreasuryGTMProps) => (
  <Drawer
    show={show}
    onDismiss={onDismiss}
    childrenPadding={0}
    contentContainerStyleOverride={styles.content}
    label="Government-backed securities"
    footer={
      <DrawerFooter>
        <Footer onDismiss={onDismiss} />
      </DrawerFooter>
    }
  >
    <ImageCloseButton onPress={onDismiss} />
    <Header />
    <View style={styles.text}>
      <Body {...content} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  content: { paddingTop: 0, paddingBottom: 8 },
  text: { padding: 20, paddingBottom: 0 },
});
