import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { back } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';
import {
  ONBOARDING_SUMMARY_STATE_TOTAL_STEPS,
  ONBOARDING_SUMMARY_STATES,
  useGetOnboardingSummaryState,
} from './summaryState';

/** Progress of the whole onboarding, not of the current flow. */
const JourneyBar = ({ containerStyle, ...bar }: Partial<ProgressBarProps>) => {
  const state = useGetOnboardingSummaryState();
  if (state === 'HAS_FUNDED_ACCOUNT') return null;
  return (
    <ProgressBar
      totalSteps={ONBOARDING_SUMMARY_STATE_TOTAL_STEPS}
      currentStep={ONBOARDING_SUMMARY_STATES.indexOf(state)}
      {...bar}
      containerStyle={[styles.journey, containerStyle]}
    />
  );
};

const Back = () => {
  const dispatch = useDispatch();
  return <BackButton onPress={() => dispatch(back())} />;
};

type SideElements = { leftElement?: ReactNode; rightElement?: ReactNode };

/** Keeps the middle centred, whatever the width of both ends. */
const TopRow = ({ leftElement, rightElement, children }: SideElements & { children?: ReactNode }) => (
  <AppBar.Empty>
    <View style={styles.side}>{leftElement}</View>
    <View style={styles.middle}>{children}</View>
    <View style={styles.side}>{rightElement}</View>
  </AppBar.Empty>
);

type TitleProps = Pick<ComponentProps<typeof AppBar.MultiRowContainer>, 'title' | 'subtitle' | 'CTA'>;
type MultiRowProps = SideElements & TitleProps & { progressBarProps?: Partial<ProgressBarProps> };

const MultiRow = ({ leftElement, rightElement, progressBarProps, ...titleRow }: MultiRowProps) => (
  <AppBar.MultiRowContainer
    {...titleRow}
    topRow={
      <TopRow leftElement={leftElement} rightElement={rightElement}>
        <JourneyBar {...progressBarProps} />
      </TopRow>
    }
  />
);

type PlainProps = SideElements &
  Pick<ComponentProps<typeof AppBar.MultiRowContainer>, 'title' | 'CTA' | 'color'> & { showBackButton?: boolean };

/** App bars of the onboarding pages. */
export const OnboardAppBar = {
  ProgressBar: JourneyBar,
  MultiRow,
  MultiRowBack: (props: Omit<MultiRowProps, 'leftElement'>) => <MultiRow {...props} leftElement={<Back />} />,
  MultiRowNoProgressBar: ({ leftElement, rightElement, showBackButton = false, ...titleRow }: PlainProps) => (
    <AppBar.MultiRowContainer
      {...titleRow}
      topRow={<TopRow leftElement={showBackButton ? <Back /> : leftElement} rightElement={rightElement} />}
    />
  ),
};

const styles = StyleSheet.create({
  journey: { height: 6, maxWidth: 235 },
  side: { width: 32, justifyContent: 'center' },
  middle: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
});
