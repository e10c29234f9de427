import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { useStatusBarSync } from '../../../../design/foundations/theme/statusBar';
import { useSduiImageAssetUri } from '../../../../design/server/SduiImage';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { SheetModal } from '../../../../design/widgets/modals/SheetModal';
import { NavHeader } from '../../../../design/widgets/page/NavHeader';
import { DEEP_SHADE, NO_SHADE } from '../../../../sdui/cards/scrim.data';
import { ParallaxHeaderScroll } from '../../../Content/shared/parallax/ParallaxHeaderScroll';
import { fullNameOf, type Member } from './UiStrategySectionTeamList';

const NAME_WITH_INITIAL = /^([A-Z][a-z]+) [A-Z].$/;

/** Shortens "Mara J." to "Mara". */
const shortNameOf = (firstName: string | null) => NAME_WITH_INITIAL.exec(firstName ?? '')?.[1] ?? firstName;

const shade = [NO_SHADE, DEEP_SHADE] as const;

/** Name and title over the portrait. */
const TeamMemberBioHeader = ({ title, organizationDisplayName, ...name }: Member) => (
  <View style={styles.header}>
    <LinearGradient colors={shade} style={styles.shade} />
    <VelorText.Heading2 color="text.onMedia">{fullNameOf(name)}</VelorText.Heading2>
    <VelorText.BodyTwo color="text.onMedia">
      {[title, organizationDisplayName].filter(Boolean).join(' • ')}
    </VelorText.BodyTwo>
  </View>
);

const Biography = ({ onDismiss, ...member }: Member & { onDismiss: () => void }) => {
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const { bottom } = useSafeAreaInsets();
  const [syncStatusBar] = useStatusBarSync();
  useEffect(() => syncStatusBar, [syncStatusBar]);
  const closeRow = (
    <>
      <VelorBackground.StatusBarSpacer />
      <VelorPadded paddingVal={3} horizontalPaddingVal={5} useFlex={false}>
        <ThemeContext.LightProvider>
          <NavHeader HeaderLeft={<NavHeader.CloseButton onPress={onDismiss} />} />
        </ThemeContext.LightProvider>
      </VelorPadded>
    </>
  );
  return (
    <ParallaxHeaderScroll
      imageUri={useSduiImageAssetUri(member.headshot)}
      imageAspectRatio={1}
      floatingHeader={closeRow}
    >
      <TeamMemberBioHeader {...member} />
      <View style={[styles.text, { backgroundColor, paddingBottom: 40 + bottom }]}>
        <VelorText.SubtitleOne>About {shortNameOf(member.firstName)}</VelorText.SubtitleOne>
        <Spacer.V spacing={2} />
        <VelorText.BodyOne color="text.secondary">{member.biography}</VelorText.BodyOne>
      </View>
    </ParallaxHeaderScroll>
  );
};

const ignoreDismiss = () => {};

type TeamMemberBioProps = Member & { show: boolean; onDismiss: () => void };

/** Full-screen portrait and biography. Only its close button closes it. */
export const TeamMemberBio = ({ show, onDismiss, ...member }: TeamMemberBioProps) => (
  <SheetModal show={show} onDismiss={ignoreDismiss} opacity="on" label={fullNameOf(member)}>
    <View style={styles.fill}>
      <Biography {...member} onDismiss={onDismiss} />
    </View>
  </SheetModal>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Moves up, so that a long name still ends on the portrait.
  header: { paddingHorizontal: 20, paddingBottom: 20, marginTop: -64 },
  shade: { position: 'absolute', top: -120, bottom: 0, left: 0, right: 0 },
  text: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 28 },
});
