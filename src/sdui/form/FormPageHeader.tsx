import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../design/foundations/layout/Spacer';
import { touches } from '../../design/foundations/layout/touches';
import { VelorText } from '../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../design/foundations/theme/colors';
import { FocusableHeading } from '../../design/widgets/basics/FocusableHeading';
import { BackButton } from '../../design/widgets/buttons/BackButton';
import { useJsonForm } from './FormContext';
import type { FormStep } from './types';

/** Without a step, only shows the back button. */
export const FormPageHeader = ({ step, titleRef }: { step?: FormStep; titleRef?: Ref<ComponentRef<typeof View>> }) => {
  const { handleBack, handleSkip } = useJsonForm();
  const { title, subtitle, skippable, skipCtaCopy } = step ?? {};
  return (
    <View style={[styles.gap, touches.content]}>
      <View style={[styles.header, { backgroundColor: useColorSetting_DEPRECATED('background') }]}>
        <View style={styles.buttons}>
          <BackButton onPress={handleBack} />
          {skippable && (
            <VelorText.Button color="text.tertiary" hitSlop={12} onPress={handleSkip}>
              {skipCtaCopy || 'Skip'}
            </VelorText.Button>
          )}
        </View>
        {title ? (
          <FocusableHeading ref={titleRef}>
            <VelorText.Heading2 role="none">{title}</VelorText.Heading2>
          </FocusableHeading>
        ) : null}
        {subtitle ? (
          <>
            <Spacer.V spacing={2} />
            <VelorText.BodyOne color="text.secondary">{subtitle}</VelorText.BodyOne>
          </>
        ) : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // The label of the first input extends into this gap.
  gap: { paddingBottom: 12 },
  header: { paddingBottom: 12 },
  buttons: { height: 44, marginBottom: 8, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
