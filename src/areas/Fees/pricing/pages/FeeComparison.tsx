/*
 * Draws the current and the new fee side by side in one border, with the footnotes that their
 * marks refer to underneath. Both boxes share one text layout, but only the new one is tinted and
 * pressable. The breakdown passes from the page through the new box into its drawer, whose open
 * state lives in that box.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useStocksAccentColor_SHOULD_COME_FROM_SERVER } from '../../../../design/foundations/theme/strategyColors';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { Border } from '../../widgets/Border';
import { useDrawerState } from '../../widgets/useDrawerState';
import { Mark, Notes } from './Notes';
import { StrategyFeesBreakdownDrawerContent } from './StrategyFeesBreakdownDrawerContent';
import type { PageOf } from './types';

type ComparisonPage = PageOf<'PricingAnnouncementPageFeeComparison'>;
/**
 * Derived from `current` but used for `new` as well, so what the query selects for `new` must stay
 * assignable to it.
 */
type Fee = NonNullable<ComparisonPage['current']>;

/**
 * Each figure shares a View with its mark alone, because the mark is positioned against its parent
 * and should land right after the figure. `Boolean` keeps an empty string from becoming a bare
 * child of a View, where React Native expects text to be inside a Text.
 */
const FeeTexts = ({ isNew, ...fee }: Fee & { isNew: boolean }) => (
  <>
    <View style={styles.head}>
      <VelorText.SubtitleTwo color={isNew ? 'accent.core' : 'text.secondary'}>{fee.eyebrow}</VelorText.SubtitleTwo>
      {isNew && <VelorIcon.InformationCircle width={16} height={16} />}
    </View>
    <Spacer.V spacing={2} />
    <View style={styles.values}>
      <View>
        <VelorText.Heading3 role="none">{fee.value}</VelorText.Heading3>
        <Mark reference={fee.valueReference} />
      </View>
      {Boolean(fee.originalValue) && (
        <View>
          <VelorText.BodyTwo color="text.secondary" style={styles.struck}>
            {fee.originalValue}
          </VelorText.BodyTwo>
          <Mark reference={fee.originalValueReference} />
        </View>
      )}
    </View>
    <VelorText.Caption>{fee.valueLabel}</VelorText.Caption>
    {Boolean(fee.subtext) && <VelorText.Caption>{fee.subtext}</VelorText.Caption>}
  </>
);

type FeeBoxProps = Fee & { isNew: boolean; feeBreakdown?: ComparisonPage['feeBreakdown'] };

/** Fee in a box. Pressing the new fee opens its breakdown. */
const FeeBox = ({ isNew, feeBreakdown, ...fee }: FeeBoxProps) => {
  // Both hooks run before the branch on `isNew`, since hooks must run in the same order on every
  // render. The current fee's box just doesn't use their results.
  const backgroundColor = useStocksAccentColor_SHOULD_COME_FROM_SERVER(0.08);
  const { isOpen, open, close } = useDrawerState();
  if (!isNew) {
    return (
      <View style={styles.box}>
        <FeeTexts {...fee} isNew={false} />
      </View>
    );
  }
  // The drawer is a sibling of the pressable, not its child, so the box's press handler doesn't
  // wrap the drawer's content. It is mounted only if there is a breakdown.
  return (
    <>
      <PressableOpacityV2 onPress={open} style={[styles.box, { backgroundColor }]}>
        <FeeTexts {...fee} isNew />
      </PressableOpacityV2>
      {feeBreakdown && (
        <Drawer show={isOpen} onDismiss={close} label={feeBreakdown.title ?? ''}>
          <StrategyFeesBreakdownDrawerContent feeBreakdown={feeBreakdown} onClose={close} />
        </Drawer>
      )}
    </>
  );
};

/** Current fee beside the new one. */
export const PricingAnnouncementPageFeeComparison = ({
  title,
  current,
  new: next,
  feeBreakdown,
  references,
}: ComparisonPage) => (
  <>
    <VelorText.Heading2>{title}</VelorText.Heading2>
    <Spacer.V spacing={5} />
    <Border style={styles.boxes}>
      {current && <FeeBox {...current} isNew={false} />}
      <Divider.H height="80%" />
      {next && <FeeBox {...next} isNew feeBreakdown={feeBreakdown} />}
    </Border>
    <Spacer.V spacing={4} />
    <Notes
      references={references}
      renderDescription={(description) => <Markdown baseTextComponent={VelorText.Caption}>{description}</Markdown>}
    />
  </>
);

/**
 * `flex: 1` gives both boxes equal width, and `overflow` clips the tint to the border's shape.
 * `flexWrap` lets the struck value drop to a second line in a narrow box.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', overflow: 'hidden' },
  box: { flex: 1, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  values: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  struck: { textDecorationLine: 'line-through' },
});
