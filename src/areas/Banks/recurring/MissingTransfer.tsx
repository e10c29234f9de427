import { StyleSheet } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { TemplateElements } from '../../../design/widgets/page/templates';

/** Takes the place of a transfer: says why it can't be shown, or spins while it loads. */
export const MissingTransfer = ({ reason }: { reason?: string }) => (
  <TemplateElements.Body disableScroll style={styles.centered}>
    {reason ? (
      <VelorText.BodyOne centered color="text.secondary">
        {reason}
      </VelorText.BodyOne>
    ) : (
      <Spinner />
    )}
  </TemplateElements.Body>
);

const styles = StyleSheet.create({ centered: { justifyContent: 'center' } });
