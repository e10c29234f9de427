import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { AlertCallout } from './AlertCallout';
import { Toast } from './Toast';
import { VDLCallout, VDLCalloutContainer } from './VDLCallout';

const Alerts = () => (
  <View style={{ gap: 12 }}>
    <AlertCallout variant="ERROR" message="We could not load your strategies." />
    <AlertCallout
      variant="WARNING"
      message="Markets are closed today. What you order now is bought on the next trading day."
    />
  </View>
);

const Toasts = () => (
  <View style={{ gap: 12 }}>
    <Toast backgroundColor="#202124" iconColor="white" message="Your settings are saved" />
    <Toast backgroundColor="#F14139" iconColor="white" message="Closes after three seconds" closeTimeoutDelay={3000} />
  </View>
);

const Callout = () => (
  <VDLCallout kind="info">
    <VDLCalloutContainer style={{ flexShrink: 1 }}>
      <VelorText.BodyTwo>Transfers that start before noon arrive on the next business day.</VelorText.BodyTwo>
    </VDLCalloutContainer>
  </VDLCallout>
);

export const examples = { Alerts, Toasts, Callout };
