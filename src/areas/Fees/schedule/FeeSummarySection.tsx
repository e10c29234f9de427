/*
 * Draws a titled box of fee lines, each with a value and, where there is something to explain, an
 * info button. A line uses the title and values itself and passes its remaining props to the
 * button. The button decides what a press does and owns the drawer's state, so each line opens its
 * own drawer.
 */
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { FeeValue } from '../widgets/FeeValue';
import { useDrawerState } from '../widgets/useDrawerState';
import { type DisclaimerContent, DisclaimerDrawer } from './DisclaimerDrawer';

/**
 * Any one of these makes the button appear. If several are given, the callback comes before the
 * action, and the action before the drawer.
 */
type InfoIconProps = {
  infoAction?: UiAction | null;
  infoDrawer?: DisclaimerContent | null;
  onInfoIconPressed?: () => void;
};

type FeeSummaryRowProps = InfoIconProps & {
  title: string | null;
  value: string | null;
  originalValue?: string | null;
};

/**
 * A component of its own, so that the hooks run just for lines that have a button.
 */
const InfoIcon = ({ title, infoAction, infoDrawer, onInfoIconPressed }: InfoIconProps & { title: string | null }) => {
  const handle = useHandleUiAction();
  const track = useTrackEvent();
  // Compared with the exact title, so drawers with any other title open and close without an
  // event.
  const isAboutExpenses = infoDrawer?.title === 'Strategy Expenses';
  // `void` makes both callbacks return undefined, whether or not an event was sent.
  const { isOpen, open, close } = useDrawerState({
    onOpen: () => void (isAboutExpenses && track('tapped-strategy-expenses-tooltip')),
    onClose: () => void (isAboutExpenses && track('tapped-strategy-expenses-close')),
  });
  // The first match wins: a line with both an action and a drawer runs the action, and its drawer
  // stays closed.
  const press = () => {
    if (onInfoIconPressed) onInfoIconPressed();
    else if (infoAction) void handle(infoAction);
    else open();
  };
  // The slop makes the touch area 16 + 2 × 16 = 48 points across.
  return (
    <>
      <PressableOpacityV2 accessibilityLabel={`About ${title}`} onPress={press} hitSlop={16}>
        <VelorIcon.InformationCircle width={16} height={16} />
      </PressableOpacityV2>
      {infoDrawer && <DisclaimerDrawer {...infoDrawer} show={isOpen} onDismiss={close} />}
    </>
  );
};

/** A fee with its name, and an info button if there is an explanation. */
export const FeeSummaryRow = ({ title, value, originalValue, ...info }: FeeSummaryRowProps) => (
  <View style={styles.row}>
    <VelorText.BodyTwo style={styles.title}>{title}</VelorText.BodyTwo>
    <View style={styles.value}>
      <FeeValue value={value} originalValue={originalValue} />
      {Boolean(info.infoAction || info.infoDrawer || info.onInfoIconPressed) && <InfoIcon title={title} {...info} />}
    </View>
  </View>
);

type FeeSummarySectionProps = { title: string | null; rows: readonly FeeSummaryRowProps[] | null };

/**
 * Null rows leave just the title. An empty list still draws the gap and an empty box.
 */
const FeeSummarySection = ({ title, rows }: FeeSummarySectionProps) => (
  <View style={styles.section}>
    <VelorText.SubtitleOne role="heading">{title}</VelorText.SubtitleOne>
    {rows && (
      <>
        <Spacer.V spacing={3} />
        <BorderedBox style={styles.box}>
          {rows.map((row, index) => (
            <FeeSummaryRow key={`${index} ${row.title}`} {...row} />
          ))}
        </BorderedBox>
      </>
    )}
  </View>
);

export default FeeSummarySection;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20 },
  box: { padding: 16, gap: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
