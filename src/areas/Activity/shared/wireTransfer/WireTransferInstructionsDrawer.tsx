import { ScrollView, StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { EmailType } from '../../../../graphql/generated/schema';
import { EmailToast } from './EmailToast';
import { useEmailConfirmationToast } from './useEmailConfirmationToast';
import { useWireTransferContent } from './useWireTransferContent';

type InstructionsDrawerProps = {
  accountId: string;
  show: boolean;
  setShowWireTransferInstructions: (show: boolean) => void;
};

/** Wire details that the investor's bank needs, to read or to receive by mail. */
export const WireTransferInstructionsDrawer = ({
  accountId,
  show,
  setShowWireTransferInstructions,
}: InstructionsDrawerProps) => {
  const content = useWireTransferContent({ accountId, contentName: 'wireTransferInstructionsDrawer' });
  const { sendEmailLoading, triggerEmail, wasSent } = useEmailConfirmationToast({
    accountId,
    emailType: EmailType.WIRE_TRANSFER_INSTRUCTIONS,
  });
  if (!content) return null;
  return (
    <Drawer.Native
      show={show}
      onDismiss={() => setShowWireTransferInstructions(false)}
      headerVariant="done"
      title="Wire Transfer Instructions"
      padSafeArea
    >
      <ScrollView contentContainerStyle={styles.body}>
        <VelorText.BodyTwo color="text.secondary">{content.title}</VelorText.BodyTwo>
        {content.bodyLabelList?.map(({ label, text }) => (
          <View key={label}>
            <Spacer.V spacing={6} />
            <VelorText.SubtitleTwo>{label}</VelorText.SubtitleTwo>
            <Spacer.V spacing={1} />
            <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
          </View>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <EmailToast wasSent={wasSent} email={content.userEmail ?? ''} />
        <VDLButton variant="secondary" text="Email Instructions" loading={sendEmailLoading} onPress={triggerEmail} />
      </View>
    </Drawer.Native>
  );
};

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 100 },
  footer: { paddingHorizontal: 20, paddingVertical: 16 },
});
