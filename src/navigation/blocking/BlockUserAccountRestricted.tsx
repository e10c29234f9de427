import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { settings } from '../../core/config/settings';
import { gotoDocumentsUpload } from '../../core/navigation/places';
import { useDispatch } from '../../core/store/hooks';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { useLightOrDark } from '../../design/foundations/theme/colors';
import { ContentImage } from '../../design/server/ContentImage';
import { AppBar } from '../../design/widgets/app-bar/AppBar';
import { CustomBackground } from '../../design/widgets/backgrounds/CustomBackground';
import { VelorLink } from '../../design/widgets/basics/VelorLink';
import { VelorPadded } from '../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../design/widgets/support/chat';
import { BoundaryContent } from '../boundaries/BoundaryContent';

const Backdrop = () => {
  const { light, dark } = settings.reviewBackgrounds;
  const source = useLightOrDark(light, dark);
  return source ? <ContentImage source={{ uri: source }} style={StyleSheet.absoluteFill} /> : null;
};

/** Shown to investors whose account is under review. */
export const BlockUserAccountRestricted = () => {
  const dispatch = useDispatch();
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  const { width, height } = useWindowDimensions();
  return (
    <View style={{ width, height }}>
      <CustomBackground Background={<Backdrop />} showContent>
        <VelorPadded horizontalOnly>
          {/* The rest of the app stays available. */}
          <AppBar.ConnectedBackRow />
          <ScrollView showsVerticalScrollIndicator={false}>
            <BoundaryContent
              title="Hmm - it looks like we need some additional information."
              body="Don't worry, your funds are safe. Your account is under a temporary, routine review. "
            />
            <Spacer.V spacing={6} />
            <VelorText.BodyOne color="text.secondary">
              To complete this review, we&apos;ll need to verify some information. You can see what we need as well as{' '}
              <VelorLink title="see the required material here." onPress={() => dispatch(gotoDocumentsUpload())} />
            </VelorText.BodyOne>
            <Spacer.V spacing={6} />
            <VelorText.BodyOne color="text.secondary">
              Once the review is complete, we&apos;ll email you to provide an update!
            </VelorText.BodyOne>
          </ScrollView>
          <View style={styles.foot}>
            <Buttons.Primary active text="Contact Support" onPress={onOpenCRM} />
          </View>
        </VelorPadded>
      </CustomBackground>
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </View>
  );
};

const styles = StyleSheet.create({ foot: { paddingVertical: 16 } });
