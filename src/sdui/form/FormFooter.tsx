/*
 * Draws the bar at the bottom of a form, with the progress and the buttons that lead on. Footer
 * chooses by the id of the current step: legal steps get buttons to agree or skip, other steps get
 * the title and the step count. Both variants read their state and handlers from the form context,
 * so without a provider their buttons do nothing.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../design/foundations/theme/colors';
import { useTween } from '../../design/widgets/animations/useTween';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../design/widgets/buttons/older/VDLButton';
import { useJsonForm } from './FormContext';
import type { FormElement, FormElementOf, FormStep } from './types';

/** A thin progress bar. */
export const ProgressBar = ({ progress }: { progress: number }) => {
  const filled = useTween(progress, { duration: 300, stepped: true });
  // The progress is a fraction: 0.25 fills 25% of the line.
  const width = filled.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={[styles.line, { backgroundColor: useColorSetting_DEPRECATED('divider') }]}>
      <Animated.View style={[styles.line, { width, backgroundColor: useColor('states.selected') }]} />
    </View>
  );
};

const FooterFrame = ({ progress, children }: { progress: number; children: ReactNode }) => (
  <View>
    <ProgressBar progress={progress} />
    <View style={styles.row}>{children}</View>
  </View>
);

type FooterProps = { title: string };

export const ChapterProgressFooter = ({ title }: FooterProps) => {
  const { stepCurrentIndex, stepCount, stepIsValid, isLoading, canAutoProgress, handleNext } = useJsonForm();
  const number = stepCurrentIndex + 1;
  // The index starts at 0: index 2 of 8 steps shows "3 of 8" and fills 0.375 of the bar. Without
  // steps, Math.max prevents a division by zero. The button is left out where choosing an answer
  // already opens the next step.
  return (
    <FooterFrame progress={number / Math.max(stepCount, 1)}>
      <View style={styles.texts}>
        <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
        <VelorText.BodyTwo color="text.tertiary">{`${number} of ${stepCount}`}</VelorText.BodyTwo>
      </View>
      {!canAutoProgress && (
        <Buttons.Primary
          text={number === stepCount ? 'Continue' : 'Next'}
          active={stepIsValid && !isLoading}
          loading={isLoading}
          onPress={handleNext}
        />
      )}
    </FooterFrame>
  );
};

/**
 * The type guard gives callers access to the ref and optional fields without a cast. Returns
 * undefined if there is no such element.
 */
export const findLegalElement = (elements: FormElement[]) =>
  elements.find(
    (element): element is FormElementOf<'UiLegalAgreementComponent'> =>
      element.__typename === 'UiLegalAgreementComponent',
  );

export const LegalAgreementFooter = ({ title }: FooterProps) => {
  const { stepCurrent, isLoading, setFormValue, handleNext } = useJsonForm();
  // Remembers which button was pressed, because isLoading alone doesn't tell.
  const [lastAnswer, setLastAnswer] = useState<boolean>();
  const legal = findLegalElement(stepCurrent?.elements ?? []);
  // Without an agreement there is no field to store an answer in, so the step gets the ordinary
  // footer.
  if (!legal) return <ChapterProgressFooter title={title} />;
  // Called during rendering, this returns the press handler for one of the choices. The answer is
  // set before moving on. Skipping stores false and doesn't leave the field empty.
  const answer = (hasAgreed: boolean) => () => {
    setLastAnswer(hasAgreed);
    setFormValue({ fieldRef: legal.ref, value: hasAgreed });
    handleNext();
  };
  // While loading, both buttons are inactive, but only the pressed one shows it: after "I Agree",
  // lastAnswer is true, so loading is true for that button and false for "Skip".
  const buttonOf = (hasAgreed: boolean) => ({
    active: !isLoading,
    loading: isLoading && lastAnswer === hasAgreed,
    onPress: answer(hasAgreed),
    fixed: !legal.optional,
  });
  // The bar stays at 0.9 here, whatever the number of the step.
  return (
    <FooterFrame progress={0.9}>
      {legal.optional && <VDLButton variant="secondary" text="Skip" {...buttonOf(false)} />}
      <VDLButton variant="primary" text="I Agree" {...buttonOf(true)} />
    </FooterFrame>
  );
};

/**
 * Undefined is part of the type so that includes accepts the id of a missing step. It isn't in the
 * list, so a form without a current step gets the ordinary footer.
 */
const legalSteps: (FormStep['stepId'] | undefined)[] = ['OnboardCryptoAgreements', 'OnboardLegalAgreements'];

export const Footer = ({ title = '' }: { title?: string }) => {
  const { stepCurrent } = useJsonForm();
  return legalSteps.includes(stepCurrent?.stepId) ? (
    <LegalAgreementFooter title={title} />
  ) : (
    <ChapterProgressFooter title={title} />
  );
};

const styles = StyleSheet.create({
  line: { height: 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 80,
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
  texts: { flexShrink: 1 },
});
