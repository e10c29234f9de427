/*
 * Draws a bordered box with a title and a subtitle that can be pressed as a whole, optionally
 * followed by a divider and a column of icon callouts. BoxButton renders one CalloutItem for each
 * entry, and the callouts have no press handling of their own.
 */
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useLightOrDark } from '../../../design/foundations/theme/colors';
import { RemoteSvg } from '../../../design/server/RemoteSvg';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';

/**
 * The title is also the React key in BoxButton, so titles must be unique within one box.
 */
export type Callout = { icon: { light: string; dark: string }; title: string };

/**
 * A component of its own, so that the theme hook runs once per callout inside that callout. Called
 * directly in BoxButton's map, the number of hooks would follow the length of the list, which
 * React does not allow to change between renders.
 */
const CalloutItem = ({ icon, title }: Callout) => (
  <View style={styles.callout}>
    <RemoteSvg uri={useLightOrDark(icon.light, icon.dark)} width={24} height={24} />
    <Spacer.H spacing={2.5} />
    <VelorText.SubtitleTwo>{title}</VelorText.SubtitleTwo>
  </View>
);

type BoxButtonProps = { title: string; subtitle: string; onPress: () => void; calloutSection?: Callout[] };

/**
 * Leaving out calloutSection drops the divider as well. An empty array still counts as present and
 * draws the divider.
 */
export const BoxButton = ({ title, subtitle, onPress, calloutSection }: BoxButtonProps) => (
  <PressableOpacityV2 onPress={onPress} style={styles.button}>
    <BorderedBox style={styles.box}>
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      <Spacer.V spacing={2} />
      <VelorText.Caption>{subtitle}</VelorText.Caption>
      {calloutSection && (
        <>
          <Divider verticalSpacing={4} />
          <View style={styles.callouts}>
            {calloutSection.map((callout) => (
              <CalloutItem key={callout.title} {...callout} />
            ))}
          </View>
        </>
      )}
    </BorderedBox>
  </PressableOpacityV2>
);

/**
 * The margin sits below the button, so boxes stacked in a column are spaced without a Spacer
 * between them.
 */
const styles = StyleSheet.create({
  button: { marginBottom: 16 },
  box: { borderRadius: 7, padding: 16 },
  callouts: { gap: 16 },
  callout: { flexDirection: 'row', alignItems: 'center' },
});
