import { StyleSheet, View } from 'react-native';

import { aboveParent } from '../../../../design/foundations/layout/aboveParent';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { FadeInContainer } from '../../../../design/widgets/animations/FadeInContainer';
import { Announced } from '../../../../design/widgets/feedback/Announced';
import { ErrorToast } from '../../../Funding/shared/ErrorToast';

const SentEmailToast = ({ show, email }: { show: boolean; email: string }) => {
  const colors = { backgroundColor: useColor('surface.accent'), borderLeftColor: useColor('button.accent') };
  const text = `Email sent to ${email}`;
  return (
    <FadeInContainer show={show} style={[styles.sent, colors]}>
      <Announced text={show ? text : ''}>
        <VelorText.BodyTwo>{text}</VelorText.BodyTwo>
      </Announced>
    </FadeInContainer>
  );
};

/** Floats over the content above it. Hidden while `wasSent` is undefined. */
export const EmailToast = ({ wasSent, email }: { wasSent?: boolean; email: string }) => (
  <View style={styles.position}>
    {wasSent === false ? (
      <ErrorToast error="There was an error sending the email" />
    ) : (
      <SentEmailToast show={wasSent === true} email={email} />
    )}
  </View>
);

const styles = StyleSheet.create({
  position: { ...aboveParent(), pointerEvents: 'none' },
  sent: { borderRadius: 4, borderLeftWidth: 4, padding: 12 },
});
