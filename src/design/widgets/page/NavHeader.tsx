import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { Buttons } from '../buttons/older/Buttons';

type NavHeaderProps = { HeaderLeft?: ReactNode; HeaderTitle?: ReactNode; HeaderRight?: ReactNode };

const Header = ({ HeaderLeft, HeaderTitle, HeaderRight }: NavHeaderProps) => (
  <View style={styles.row}>
    <View style={styles.end}>{HeaderLeft}</View>
    <View style={styles.title}>{HeaderTitle}</View>
    <View style={styles.end}>{HeaderRight}</View>
  </View>
);

const CloseButton = ({ onPress }: { onPress?: () => void }) => (
  <Buttons.CircleIcon
    active
    size={36}
    backgroundColorSetting="Buttons.circle.background.darkCircle"
    accessibilityLabel="Close"
    onPress={onPress}
  >
    <VelorIcon.Close width={20} height={20} fill="white" />
  </Buttons.CircleIcon>
);

/** Compact header for full-screen modals and viewers. */
export const NavHeader = Object.assign(Header, { CloseButton });

const styles = StyleSheet.create({
  row: { height: 32, flexDirection: 'row', alignItems: 'center' },
  end: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, alignItems: 'center' },
});
