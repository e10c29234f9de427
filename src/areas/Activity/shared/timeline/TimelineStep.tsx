import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { getColorProps } from '../../../../design/server/uiColor';
import { VerticalLine } from '../../../../design/widgets/basics/Line';
import { isVDLButtonVariant, VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import type { TimelineStepTypeFieldsFragment } from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { TimelineStepIcon } from './TimelineStepIcon';

type ShortStep = Pick<
  TimelineStepTypeFieldsFragment,
  'title' | 'details' | 'isCompleted' | 'isHidden' | 'isWarning' | 'highlightText'
>;

/** Step of a receipt. Some receipts query only its texts and state. */
export type TimelineStepData = ShortStep & Partial<Omit<TimelineStepTypeFieldsFragment, keyof ShortStep>>;

const StepAction = ({ action, label, variant }: NonNullable<TimelineStepData['stepActionButton']>) => {
  const handleUiAction = useHandleUiAction();
  return (
    <>
      <Spacer.V spacing={3} />
      <VDLButton
        variant={isVDLButtonVariant(variant) ? variant : 'primary'}
        text={label ?? ''}
        onPress={() => void handleUiAction(action)}
      />
    </>
  );
};

type TimelineStepProps = {
  data: TimelineStepData;
  /** Whether a line leads to a next step. */
  showLine: boolean;
  /** Rendered below the texts. */
  children?: ReactNode;
};

/** One step of a transfer, with a solid line below when it is done and a dashed one until then. */
export const TimelineStep = ({ data, showLine, children }: TimelineStepProps) => {
  const { title, titleColor, details, highlightText, highlightColor, isWarning, stepActionButton } = data;
  const { mode } = useTheme();
  const defaultHighlight = useColor(isWarning ? 'states.warning' : 'accent.core');
  return (
    <View style={styles.step}>
      <View style={styles.track}>
        {highlightText && <VerticalLine lineWidth={0.5} lineColor="listItem.line" lineHeight={20} />}
        <TimelineStepIcon data={data} />
        {showLine && (
          <VerticalLine lineWidth={0.5} lineColor="listItem.line" lineStyle={data.isCompleted ? 'solid' : 'dashed'} />
        )}
      </View>
      <View style={styles.texts}>
        {highlightText && (
          <VelorText.Button
            style={styles.highlight}
            overrideColor={(highlightColor && getColorProps(highlightColor, mode)) ?? defaultHighlight}
          >
            {highlightText}
          </VelorText.Button>
        )}
        <VelorText.SubtitleOne overrideColor={(titleColor && getColorProps(titleColor, mode)) ?? undefined}>
          {title}
        </VelorText.SubtitleOne>
        {details && <VelorText.BodyTwo color="text.secondary">{details}</VelorText.BodyTwo>}
        {stepActionButton && <StepAction {...stepActionButton} />}
        {children}
        {showLine && <Spacer.V spacing={10} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 20 },
  track: { width: 20, alignItems: 'center' },
  texts: { flex: 1 },
  highlight: { lineHeight: 19 },
});
