import { StyleSheet, View } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { openLink } from '../../../design/ports';
import type { FormElementOf } from '../types';

export const UiLegalAgreement = ({ element }: { element: FormElementOf<'UiLegalAgreementComponent'> }) => {
  const dispatch = useDispatch();
  return (
    <View style={[styles.box, { borderColor: useColor('surface.divider') }]}>
      <VelorText.BodyTwo>{element.agreeText}</VelorText.BodyTwo>
      {element.agreements?.map(({ link, linkText, subText }, place) => (
        <Row key={place} style={styles.row}>
          <VelorText.BodyTwo>•</VelorText.BodyTwo>
          <VelorText.BodyTwo role="link" onPress={() => link && dispatch(openLink(link))} containerStyle={styles.text}>
            <VelorUnderline>{linkText || link}</VelorUnderline>
            {subText ? ` ${subText}` : null}
          </VelorText.BodyTwo>
        </Row>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 4, padding: 16, gap: 12 },
  row: { alignItems: 'flex-start', gap: 8 },
  text: { flexShrink: 1 },
});
