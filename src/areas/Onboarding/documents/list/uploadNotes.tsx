import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDispatch } from '../../../../core/store/hooks';
import { Icon } from '../../../../design/foundations/icons/Icon';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { Animations } from '../../../../design/widgets/animations/Animations';
import { IdvRequirement } from '../../../../graphql/generated/schema';
import { openLink } from '../../../../navigation/openLink';

const useFrame = () => ({
  borderWidth: 1,
  borderRadius: 4,
  borderColor: useColorSetting_DEPRECATED('strategy-divider'),
});

/** Expandable note about how the document is protected. */
export const SecurityCallout = () => {
  const [isOpen, setIsOpen] = useState(false);
  const frame = useFrame();
  return (
    <PressableOpacityV2 role="button" aria-expanded={isOpen} pressedOpacity={1} onPress={() => setIsOpen(!isOpen)}>
      <Animations.Height animate={isOpen} fromValue={56} toValue={104} duration={200} style={[frame, styles.callout]}>
        <Row style={styles.title}>
          <VelorIcon.Lock width={20} height={20} colorSetting="icon.primary" />
          <Spacer.H spacing={3} />
          <View style={styles.fill}>
            <VelorText.SubtitleTwo>A Note On Security</VelorText.SubtitleTwo>
          </View>
          <Animations.Rotate animate={isOpen} rotationDegrees={-180}>
            <VelorIcon.ChevronDown />
          </Animations.Rotate>
        </Row>
        <Spacer.V spacing={2} />
        <Animations.Fade animate={isOpen} aria-hidden={!isOpen} style={styles.note}>
          <VelorText.BodyTwo>Your info is protected with bank-grade SSL encryption.</VelorText.BodyTwo>
        </Animations.Fade>
      </Animations.Height>
    </PressableOpacityV2>
  );
};

const Bullet = ({ children }: PropsWithChildren) => (
  <Row style={styles.bullet}>
    <View style={[styles.dot, { backgroundColor: useColorSetting_DEPRECATED('main') }]} />
    <Spacer.H spacing={3} />
    <VelorText.BodyTwo>{children}</VelorText.BodyTwo>
  </Row>
);

/** Requirements that a document must meet. */
export const UploadHelperBullets = ({ documentType }: { documentType: IdvRequirement }) => (
  <View style={[useFrame(), styles.hints]}>
    {documentType === IdvRequirement.FINRA ? (
      <VelorText.BodyTwo>Please upload a signed version of the above form to complete your account.</VelorText.BodyTwo>
    ) : (
      <>
        <Bullet>Must be original file (no scan or copy)</Bullet>
        <Bullet>All data must be visible</Bullet>
        <Bullet>All four corners must be visible</Bullet>
      </>
    )}
  </View>
);

/** Link to a form for download. */
export const RemoteFileViewer = ({ name, src }: { name: string; src: string }) => {
  const dispatch = useDispatch();
  return (
    <PressableOpacityV2 role="link" onPress={() => void dispatch(openLink(src))} style={[useFrame(), styles.file]}>
      <Icon.Download />
      <View style={styles.fill}>
        <VelorText.Button centered color="text.primary">{`Download ${name}`}</VelorText.Button>
      </View>
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  callout: { overflow: 'hidden', paddingHorizontal: 16, paddingVertical: 15 },
  title: { height: 24, alignItems: 'center' },
  note: { minHeight: 40 },
  hints: { padding: 16, gap: 8 },
  bullet: { alignItems: 'center' },
  dot: { width: 4, height: 4, borderRadius: 2 },
  file: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16, paddingHorizontal: 22 },
});
