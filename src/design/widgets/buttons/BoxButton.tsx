import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { BorderedBox } from '../basics/BorderedBox';
import { Divider } from '../basics/Divider';

type BoxButtonProps = {
  title: string;
  subtitle?: string;
  onPress: () => void;
  active?: boolean;
  /** Reasons for this option, below a line. */
  children?: ReactNode;
};

/** An option with an explanation. */
export const BoxButton = ({ title, subtitle, onPress, active = true, children }: BoxButtonProps) => (
  <PressableOpacityV2 onPress={onPress} active={active} disabledOpacity={0.5} style={styles.button}>
    <BorderedBox style={styles.box}>
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      {subtitle ? (
        <>
          <Spacer.V spacing={2} />
          <VelorText.Caption>{subtitle}</VelorText.Caption>
        </>
      ) : null}
      {children ? (
        <>
          <Divider verticalSpacing={4} />
          <View style={styles.callouts}>{children}</View>
        </>
      ) : null}
    </BorderedBox>
  </PressableOpacityV2>
);

const styles = StyleSheet.create({
  button: { marginBottom: 16 },
  box: { borderRadius: 7, padding: 16 },
  callouts: { gap: 16 },
});
