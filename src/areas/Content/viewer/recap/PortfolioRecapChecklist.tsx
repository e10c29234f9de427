/*
 * Renders the checklist of the recap: an optional icon, a title and a subtitle, then one pressable
 * row for each item. A press records the tap and runs the item's own action. Nothing here marks an
 * item as completed; that state changes only when new `section` data comes in.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { SduiImage } from '../../../../design/server/SduiImage';
import type { UiContentPortfolioRecapSectionChecklistFieldsFragment } from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { useContentInteractionContextTrackTap } from '../../shared/tapContext';

type Section = UiContentPortfolioRecapSectionChecklistFieldsFragment;
/**
 * The element type of the list, after null is stripped from the list itself.
 */
type Item = NonNullable<Section['data']>[number];

/**
 * Given to the image both as props and as its style, so that the two can't drift apart.
 */
const iconSize = { width: 40, height: 40 };

/**
 * The open circle is 20 wide with a margin of 2 on each side, so it takes up 24 in all. Its radius
 * of 10, half the width, makes it round.
 */
const Mark = ({ isCompleted }: { isCompleted: boolean }) => {
  const borderColor = useColorSetting_DEPRECATED('Buttons.circle.background.highlight');
  return isCompleted ? <VelorIcon.Checkmark complete /> : <View style={[styles.open, { borderColor }]} />;
};

/**
 * `isCompleted` stays in the rest object `item`, so that the name is free for the value without
 * null below.
 */
const Row = ({ item: { label, action, ...item } }: { item: Item }) => {
  const trackTap = useContentInteractionContextTrackTap();
  const handleUiAction = useHandleUiAction();
  const isCompleted = item.isCompleted ?? false;
  const fill = useColor('surface.accent');
  const borderColor = useColor('surface.divider');
  // The tap is recorded before the action starts. The action's promise isn't awaited, so the press
  // handler returns at once.
  const press = () => {
    const buttonLabel = label ?? '';
    trackTap('portfolio_recap_checklist_item', { entryPoint: 'portfolio_recap', strategyKey: '', buttonLabel });
    void handleUiAction(action);
  };
  // A completed row stays pressable; it gets a fill and loses its chevron.
  return (
    <PressableOpacityV2
      onPress={press}
      accessibilityLabel={`${label}, ${isCompleted ? 'done' : 'to do'}`}
      style={[styles.row, { borderColor, backgroundColor: isCompleted ? fill : undefined }]}
    >
      <Mark isCompleted={isCompleted} />
      <View style={styles.label}>
        <VelorText.SubtitleTwo color={isCompleted ? 'accent.core' : 'text.primary'}>{label}</VelorText.SubtitleTwo>
      </View>
      {!isCompleted && <VelorIcon.ChevronRight />}
    </PressableOpacityV2>
  );
};

/**
 * Rows are keyed by position, so after a refetch a row is reused for whichever item now stands in
 * its place. Without `data`, the headings appear alone.
 */
export const PortfolioRecapChecklist = ({ section: { icon, title, subtitle, data } }: { section: Section }) => (
  <View style={styles.list}>
    <Spacer.V spacing={10} />
    {icon && <SduiImage {...iconSize} imageAsset={icon} style={iconSize} />}
    <Spacer.V spacing={5} />
    <VelorText.Heading3 centered>{title}</VelorText.Heading3>
    <Spacer.V spacing={3} />
    <VelorText.BodyOne centered color="text.secondary">
      {subtitle}
    </VelorText.BodyOne>
    <Spacer.V spacing={4} />
    {data?.map((item, index) => (
      <Row key={index} item={item} />
    ))}
  </View>
);

/**
 * `flex: 1` gives the label the space between mark and chevron, so a long text wraps instead of
 * pushing the chevron out. `minHeight` lets the row grow with it.
 */
const styles = StyleSheet.create({
  list: { alignItems: 'center', paddingHorizontal: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 56,
    marginBottom: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
  },
  label: { flex: 1, marginHorizontal: 16 },
  open: { width: 20, height: 20, margin: 2, borderRadius: 10, borderWidth: 1 },
});
