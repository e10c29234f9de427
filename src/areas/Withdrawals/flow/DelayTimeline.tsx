import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { VerticalLine } from '../../../design/widgets/basics/Line';

type Step = { title?: string | null; details?: string | null };

const TimelineStep = ({ showLine, title, details }: Step & { showLine: boolean }) => (
  <View style={styles.step}>
    <View style={styles.track}>
      <View style={[styles.dot, { backgroundColor: useColor('surface.divider') }]} />
      {showLine && <VerticalLine lineWidth={1} lineColor="listItem.line" lineStyle="solid" />}
    </View>
    <View style={[styles.texts, showLine && styles.spaced]}>
      {title && <VelorText.SubtitleOne color="text.primary">{title}</VelorText.SubtitleOne>}
      {title && details && <Spacer.V spacing={1} />}
      {details && <VelorText.BodyOne color="text.secondary">{details}</VelorText.BodyOne>}
    </View>
  </View>
);

export const Timeline = ({ steps }: { steps?: readonly Step[] | null }) =>
  steps?.length ? (
    <BorderedBox style={styles.box}>
      {steps.map((step, index) => (
        <TimelineStep key={index} {...step} showLine={index < steps.length - 1} />
      ))}
    </BorderedBox>
  ) : null;

type TimelineDetails = { title?: string | null; steps?: readonly Step[] | null };

const TimelineWithHeader = ({ title, steps, Icon }: TimelineDetails & { Icon?: ComponentType }) => (
  <>
    {title && (
      <>
        <Row style={styles.header}>
          {Icon && <Icon />}
          <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
        </Row>
        <Spacer.V spacing={4} />
      </>
    )}
    <Timeline steps={steps} />
  </>
);

type WithdrawalDelayDetailsProps = {
  title?: string | null;
  subtitle?: string | null;
  timelineDetails?: TimelineDetails | null;
};

/** Explains why money is held, with a timeline until it arrives. */
export const WithdrawalDelayDetails = ({ title, subtitle, timelineDetails }: WithdrawalDelayDetailsProps) => (
  <>
    {title && <VelorText.Heading2>{title}</VelorText.Heading2>}
    {subtitle && (
      <>
        <Spacer.V spacing={3} />
        <VelorText.BodyOne color="text.secondary">{subtitle}</VelorText.BodyOne>
      </>
    )}
    {timelineDetails && (
      <>
        <Spacer.V spacing={8} />
        <TimelineWithHeader {...timelineDetails} Icon={VelorIcon.Calendar} />
      </>
    )}
  </>
);

const styles = StyleSheet.create({
  box: { padding: 20 },
  header: { alignItems: 'center', gap: 8 },
  step: { flexDirection: 'row', gap: 16 },
  track: { width: 8, alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 7 },
  texts: { flex: 1 },
  spaced: { paddingBottom: 24 },
});
