import { ScrollView, StyleSheet } from 'react-native';

import { SUPPORT_EMAIL } from '../../../core/links';
import { Logout } from '../../../core/signIn/logout';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useChapterIntroIcon } from './intro/illustrations';

const TITLE = 'Our records indicate you may have an existing account';

type DuplicateModalProps = { isOpen: boolean; setIsOpen: (isOpen: boolean) => void };

/** Shown when the investor seems to have an account under another log-in. */
export const DuplicateModal = ({ isOpen, setIsOpen }: DuplicateModalProps) => {
  const dispatch = useDispatch();
  const picture = useChapterIntroIcon('identity-verification');
  const close = () => setIsOpen(false);
  return (
    <Drawer.Native show={isOpen} onDismiss={close} title={TITLE} padSafeArea>
      <VelorPadded horizontalOnly>
        <AppBar.AppBarExitCTA text="Close" onPress={close} />
        <ScrollView>
          <Spacer.V spacing={4} />
          <VelorPadded flex={0} paddingVal={0} style={styles.picture}>
            {picture}
          </VelorPadded>
          <Spacer.V spacing={4} />
          <VelorText.Heading2>{TITLE}</VelorText.Heading2>
          <Spacer.V spacing={4} />
          <VelorText.BodyOne color="text.secondary">
            Our records indicate you may already have an account open with Velor. Please log in with your existing
            account to continue.
          </VelorText.BodyOne>
          <Spacer.V spacing={4} />
          <VelorText.BodyOne color="text.secondary">
            {`If you continue to experience issues, please contact our support team for further assistance by emailing ${SUPPORT_EMAIL}. Thank you for your understanding.`}
          </VelorText.BodyOne>
        </ScrollView>
        <Spacer.V spacing={4} />
        <VDLButton variant="primary" text="Log Out" onPress={() => void dispatch(Logout())} />
        <Spacer.V spacing={4} />
      </VelorPadded>
    </Drawer.Native>
  );
};

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
