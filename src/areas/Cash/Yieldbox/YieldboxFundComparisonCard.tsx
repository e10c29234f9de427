/*
 * Draws one fund as a card, with logo, names and state on top, then the breakdown and an optional
 * total. A row with an explanation keeps its own drawer, while the explanation of the fund itself
 * is left to the parent through onOpen. The active flag drives the tick, the tag and the paler
 * head together, so they cannot disagree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { touchOnly, PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import type { ImageAssetFields_Fragment } from '../../../design/server/SduiImage';
import { Divider } from '../../../design/widgets/basics/Divider';
import { ListItem } from '../../../design/widgets/list/ListItem';
import type { FragmentType } from '../../../graphql/generated/typed';
import { type MoreInfo, YieldboxDrawer } from '../shared/moreInfo/YieldboxDrawer';
import { TickedLogo } from './TickedLogo';

type BreakdownItemProps = { label: string | null; value: string | null; moreInfo: MoreInfo | null };

const BreakdownItem = ({ label, value, moreInfo }: BreakdownItemProps) => {
  // The state comes before the early return, so that the hooks stay the same if moreInfo appears
  // or goes away between renders. A row without it has no info button and no drawer.
  const [isOpen, setIsOpen] = useState(false);
  if (!moreInfo) return <ListItem.Detail field={label} value={value} minHeight={0} />;
  return (
    <>
      <ListItem.DetailWithInfo field={label} value={value} minHeight={0} onPressInfo={() => setIsOpen(true)} />
      <YieldboxDrawer drawerInfo={isOpen ? moreInfo : null} onDismiss={() => setIsOpen(false)} />
    </>
  );
};

const ActiveTag = ({ isActive }: { isActive: boolean }) => {
  const color = useColor(isActive ? 'accent.core' : 'text.secondary');
  // Appends 1A as the alpha part of a hex colour: 26 of 255, a tint of about 10 %. This needs a
  // colour in the form of six hex digits; a named or rgb colour would become invalid.
  return (
    <View style={[styles.tag, { backgroundColor: `${color}1A` }]}>
      <VelorText.Overline overrideColor={color} style={styles.keepCase}>
        {isActive ? 'Active' : 'Inactive'}
      </VelorText.Overline>
    </View>
  );
};

type YieldboxFundComparisonCardProps = {
  title: string | null;
  subtitle: string | null;
  /** Whether it holds the account's cash. */
  active: boolean;
  logoUri: FragmentType<typeof ImageAssetFields_Fragment> | null;
  breakdown: readonly BreakdownItemProps[] | null;
  /**
   * Drawn like any other row, but below a second divider. Without a total, that divider is left
   * out too.
   */
  breakdownTotal?: BreakdownItemProps | null;
  /** Opens the explanation of the fund. */
  onOpen?: () => void;
};

/** One of the funds that Yieldbox chooses from. */
export const YieldboxFundComparisonCard = ({
  title,
  subtitle,
  active,
  logoUri,
  breakdown,
  breakdownTotal,
  onOpen,
}: YieldboxFundComparisonCardProps) => {
  const borderColor = useColor('surface.divider');
  // The spread comes first, so the onPress and style given here win over the same keys in
  // touchOnly. The title carries the same handler, so opening does not depend on the card's
  // pressable alone. Without onOpen, neither has anything to call.
  return (
    <PressableOpacityV2 {...touchOnly} onPress={onOpen} style={[styles.card, { borderColor }]}>
      <View style={[styles.head, !active && styles.paler]}>
        <TickedLogo logo={logoUri} isTicked={active} />
        <Spacer.V spacing={3} />
        <VelorText.SubtitleOne centered onPress={onOpen}>
          {title}
        </VelorText.SubtitleOne>
        <VelorText.Caption centered>{subtitle}</VelorText.Caption>
        <Spacer.V spacing={2} />
        <ActiveTag isActive={active} />
      </View>
      <Divider verticalSpacing={2} />
      {breakdown?.map((row, index) => (
        <BreakdownItem key={index} {...row} />
      ))}
      {breakdownTotal && (
        <>
          <Divider verticalSpacing={2} />
          <BreakdownItem {...breakdownTotal} />
        </>
      )}
    </PressableOpacityV2>
  );
};

/**
 * The tag's keepCase makes its text appear as written, whatever case the Overline style would
 * apply.
 */
const styles = StyleSheet.create({
  card: { flex: 1, marginHorizontal: 8, padding: 20, borderWidth: 1, borderRadius: 8 },
  head: { alignItems: 'center' },
  paler: { opacity: 0.7 },
  tag: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4 },
  keepCase: { textTransform: 'none' },
});
