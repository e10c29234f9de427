/*
 * Renders a centered column of an optional image, a header, a body and a button, or nothing if
 * there is no footer. The button runs the footer's action and tracks the tap.
 */
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { SduiImage } from '../../../design/server/SduiImage';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import type { UiStrategySectionFaqListFieldsFragment } from '../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';

/**
 * Passed both as props and as the style of the image, so the two can't drift apart.
 */
const imageSize = { width: 87, height: 45 };

type Footer = UiStrategySectionFaqListFieldsFragment['footer'];

/** Footer below the questions: offers a contact for further ones. */
export const UiStrategyFaqQuestionFooterComponent = ({ footer }: { footer?: Footer }) => {
  const handleUiAction = useHandleUiAction();
  const trackEvent = useTrackEvent();
  // Stands after both hooks because React needs them to run in the same order on every render,
  // with or without a footer.
  if (!footer) return null;
  const { image, header, body, cta } = footer;
  const press = () => {
    // Without an action a press does nothing and isn't tracked, so the event counts only taps that
    // had an action to run.
    if (!cta?.uiAction) return;
    void handleUiAction(cta.uiAction);
    void trackEvent('tapped-schedule-a-call');
  };
  return (
    <View style={styles.column}>
      {image && (
        <>
          <SduiImage {...imageSize} imageAsset={image} style={imageSize} />
          <Spacer.V spacing={3} />
        </>
      )}
      <VelorText.SubtitleTwo centered>{header}</VelorText.SubtitleTwo>
      <Spacer.V spacing={1} />
      <VelorText.BodyTwo centered color="text.secondary">
        {body}
      </VelorText.BodyTwo>
      <Spacer.V spacing={4} />
      <VDLButton variant="secondary" text={cta?.text ?? ''} onPress={press} />
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
