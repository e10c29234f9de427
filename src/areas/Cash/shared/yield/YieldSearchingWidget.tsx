import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Haptics } from '../../../../platform/haptics';
import { useReducedMotion } from '../../../../platform/reducedMotion';
import { AnimatingAmountText } from './AnimatingAmountText';
import { FundIconCarousel } from './FundIconCarousel';
import { PulsingOrb } from './PulsingOrb';
import { useIsSeen } from './useIsSeen';
import { useFundCount, useYieldCycle, type YieldCycle } from './useYieldCycle';

type FundEntry = { icon: string; yield: string };

/** Delay of the figure, so that its fund's icon arrives first. */
const FIGURE_DELAY = 200;

const useDelayed = (value: number, delay: number) => {
  const [delayed, setDelayed] = useState(value);
  useEffect(() => {
    const timer = setTimeout(setDelayed, delay, value);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return delayed;
};

/** Haptic pulse for each new figure, and when pulses are switched on. */
const usePulse = (figure: number, isEnabled: boolean) => {
  const hasBegun = useRef(false);
  useEffect(() => {
    if (hasBegun.current && isEnabled) Haptics.doubleTapHeavy();
    hasBegun.current = true;
  }, [figure, isEnabled]);
};

type FigureProps = { funds: readonly FundEntry[]; cycle: YieldCycle; hapticFeedbackEnabled: boolean };

const Figure = ({ funds, cycle, hapticFeedbackEnabled }: FigureProps) => {
  const shown = useDelayed(useFundCount(cycle), FIGURE_DELAY) % funds.length;
  usePulse(shown, hapticFeedbackEnabled);
  return (
    <>
      <Spacer.V spacing={0.5} />
      <AnimatingAmountText>{funds[shown]?.yield || '--%'}</AnimatingAmountText>
      <Spacer.V spacing={1} />
      <VelorText.Caption color="text.onCash">Yield</VelorText.Caption>
    </>
  );
};

type YieldSearchingWidgetProps = { funds: readonly FundEntry[]; hapticFeedbackEnabled?: boolean; size?: number };

/**
 * Shows the yield of one fund after the other, while their icons pass behind the orb. With reduced motion it stays at
 * the first.
 */
export const YieldSearchingWidget = ({ funds, hapticFeedbackEnabled = false, size }: YieldSearchingWidgetProps) => {
  const isSeen = useIsSeen();
  const isReduced = useReducedMotion();
  const cycle = useYieldCycle(isSeen && !isReduced);
  return (
    <View style={styles.widget}>
      <FundIconCarousel icons={funds.map(({ icon }) => icon)} cycle={cycle} />
      <PulsingOrb size={size}>
        <VelorText.Caption color="text.onCash">Searching...</VelorText.Caption>
        {funds.length > 0 && <Figure funds={funds} cycle={cycle} hapticFeedbackEnabled={hapticFeedbackEnabled} />}
      </PulsingOrb>
    </View>
  );
};

const styles = StyleSheet.create({
  widget: { width: '100%', alignItems: 'center', justifyContent: 'center', overflow: 'visible' },
});
