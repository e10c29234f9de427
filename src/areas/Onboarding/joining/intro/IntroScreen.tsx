import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useFendoEnabled } from '../../../../design/foundations/theme/colors';
import { AppBar } from '../../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';

type IntroScreenProps = {
  Icon_LEGACY?: ReactNode;
  /** Replaces `Icon_LEGACY` in the newer design. */
  icon?: ReactNode;
  title: string;
  subtitle: string;
  PrimaryButton: ReactNode;
  SecondaryButton?: ReactNode;
  handleClose: () => void;
  skipCtaCopy?: string;
};

/** Introduces the next step with a drawing, a heading and a button. */
export const IntroScreen = ({
  Icon_LEGACY,
  icon,
  title,
  subtitle,
  PrimaryButton,
  SecondaryButton,
  handleClose,
  skipCtaCopy = 'Skip For Now',
}: IntroScreenProps) => {
  const isFendo = useFendoEnabled();
  return (
    <VelorBackground>
      <VelorPadded horizontalOnly>
        <AppBar.AppBarExitCTA text={skipCtaCopy} onPress={handleClose} />
        <ScrollView contentContainerStyle={styles.middle} showsVerticalScrollIndicator={false}>
          {isFendo ? icon : Icon_LEGACY}
          <Spacer.V spacing={8} />
          <VelorText.Heading1 centered>{title}</VelorText.Heading1>
          <Spacer.V spacing={4} />
          <VelorText.BodyOne centered color="text.secondary">
            {subtitle}
          </VelorText.BodyOne>
          <Spacer.V spacing={8} />
        </ScrollView>
        <View>
          {PrimaryButton}
          {SecondaryButton && <Spacer.V spacing={3} />}
          {SecondaryButton}
        </View>
        <Spacer.V spacing={4} />
      </VelorPadded>
    </VelorBackground>
  );
};

const styles = StyleSheet.create({ middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' } });
