import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../../design/widgets/support/chat';
import { ShareButton } from '../../../Referrals/shared/ShareButton';
import { useYieldboxBranchOptions, yieldboxShareMessage } from '../../../Referrals/shared/shareTexts';
import { ShareVelorEntryPoints } from '../../../Referrals/shared/sharing';
import { ScreenType } from './useScreenStack';

const Share = () => (
  <ShareButton
    text="Share and Earn More"
    entryPoint={ShareVelorEntryPoints.YIELDBOX_MONTHLY_SUMMARY}
    shareMessage={yieldboxShareMessage}
    branchOptions={useYieldboxBranchOptions()}
  />
);

const ContactSupport = () => {
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  return (
    <>
      <Buttons.Text text="Contact Support" onPress={onOpenCRM} />
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </>
  );
};

const footers = {
  [ScreenType.SUMMARY]: { Action: Share },
  [ScreenType.BREAKDOWN]: { caption: 'Something look off? The team is here to help.', Action: ContactSupport },
  [ScreenType.EARNING_DETAILS]: { caption: 'Something look off? The team is here to help.', Action: ContactSupport },
  [ScreenType.HOW_EARNINGS_WORK]: undefined,
};

type FooterProps = { screenType?: ScreenType; shareCopy: string; onLayout: (event: LayoutChangeEvent) => void };

/** Footer that stays in place while the content above it scrolls. */
export const Footer = ({ screenType, shareCopy, onLayout }: FooterProps) => {
  const { bottom } = useSafeAreaInsets();
  const footer: { caption?: string; Action: typeof Share } | undefined = screenType && footers[screenType];
  return (
    <View onLayout={onLayout} style={[styles.footer, { backgroundColor: useColor('surface.background') }]}>
      {footer && (
        <VelorPadded useFlex={false} paddingVal={4} horizontalPaddingVal={5}>
          <VelorText.Caption centered>{footer.caption ?? shareCopy}</VelorText.Caption>
          <Spacer.V spacing={4} />
          <footer.Action />
        </VelorPadded>
      )}
      <View style={{ height: bottom }} />
    </View>
  );
};

const styles = StyleSheet.create({ footer: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
