import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { TimelineStep, type TimelineStepData } from './TimelineStep';

type TransferTimelineProps = {
  timelineSteps: TimelineStepData[];
  /** Name of the section in its analytics event. */
  currentScreen: string;
};

const FoldToggle = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <>
    <Spacer.V spacing={10} />
    <Buttons.Text
      text={isOpen ? 'Hide More Steps' : 'Show More Steps'}
      rightIcon={isOpen ? 'ChevronUp' : 'ChevronDown'}
      textColor="text.primary"
      TextComponent={VelorText.Caption}
      onPress={onPress}
      hitSlop={14}
      style={styles.toggle}
    />
  </>
);

/** Past and future steps of a transfer. Minor steps are collapsed at first. */
export const TransferTimeline = ({ timelineSteps, currentScreen }: TransferTimelineProps) => {
  const track = useTrackEvent();
  const [isOpen, setIsOpen] = useState(false);
  if (timelineSteps.length === 0) return null;

  const flip = () => {
    void track('tapped-show-more-steps', { Current_screen: currentScreen });
    setIsOpen(!isOpen);
  };
  return (
    <BorderedBox style={styles.box}>
      {timelineSteps.map((step, index) => {
        if (step.isHidden && !isOpen) return null;
        const next = timelineSteps[index + 1];
        return (
          <TimelineStep key={`${index} ${step.title}`} data={step} showLine={next !== undefined}>
            {!step.isHidden && next?.isHidden && <FoldToggle isOpen={isOpen} onPress={flip} />}
          </TimelineStep>
        );
      })}
    </BorderedBox>
  );
};

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingVertical: 24 },
  toggle: { alignSelf: 'flex-start' },
});
