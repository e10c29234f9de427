/*
 * Shows one labelled figure from the service as a framed tile, or as a full-width row with a
 * shield, and decides what a press on it does. The fragment is unmasked once, and its fields
 * choose between a plain frame and a pressable one. A press is tracked first, then opens the
 * drawer or, if there is no explanation, dispatches the command that fits the override. Whether
 * the drawer is open is local to each tile.
 */
import { type ComponentType, type PropsWithChildren, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { CtaOverrideDestination } from '../../../graphql/generated/schema';
import { type DocumentType, type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { gotoAutomaticDeposit } from '../../Banks/shared/automaticDeposits';
import { enterLevelfillFlowByAccountId } from '../../Banks/shared/levelfills';
import { YieldboxDrawer } from '../shared/moreInfo/YieldboxDrawer';
import { Shield } from './Shield';

export const DataWidget_Yieldbox_Fragment = graphql(`
  fragment DataWidget_Yieldbox_Fragment on DataWidget {
    _CACHE_ID
    label
    value
    dataWidgetId
    fullWidthTitle
    moreInfo {
      ... on MoreInfoPrototype {
        _CACHE_ID
      }
      ...YieldboxMoreInfo_YieldboxPerformance_Fragment
    }
    ctaOverride {
      destination
      prop
    }
  }
`);

/**
 * Text styles are handed in as whole components. They have to accept a style, because narrow
 * screens shrink the value through it.
 */
type TextComponent = ComponentType<PropsWithChildren<{ style?: StyleProp<TextStyle> }>>;

/** Screen width below which large amounts don't fit into two tiles side by side. */
const NARROW = 360;

type BodyProps = { label?: string | null; value?: string | null; Label: TextComponent; Value: TextComponent };

/**
 * The window width comes from a hook called inside the JSX, so that expression must not become
 * conditional. At a width of 359 the value gets font size 16, at 360 it keeps the size of its own
 * text component.
 */
const DataWidgetBody = ({ label, value, Label, Value }: BodyProps) => (
  <>
    <Row style={styles.label}>
      <View style={styles.shrinking}>
        <Label>{label}</Label>
      </View>
      <VelorIcon.ChevronRight width={7} height={10} colorSetting="icon.secondary" />
    </Row>
    <Spacer.V spacing={1} />
    <Value style={useWindowDimensions().width < NARROW && styles.narrow}>{value}</Value>
  </>
);

const FullWidthDataWidget = ({ title }: { title?: string | null }) => (
  <Row style={styles.flat}>
    <Shield />
    <VelorText.BodyTwo style={styles.title}>{title}</VelorText.BodyTwo>
    <VelorIcon.ChevronRight width={12} height={12} colorSetting="icon.secondary" />
  </Row>
);

type Override = DocumentType<typeof DataWidget_Yieldbox_Fragment>['ctaOverride'];

/**
 * Picks the command for a tile without an explanation. The levelfill flow needs an account;
 * without one, the case falls through to the override's prop. If that is missing too, the result
 * is undefined and the press is only tracked.
 */
const leadOf = (override: Override, accountId?: string) => {
  if (override?.destination === CtaOverrideDestination.LevelfillFlow && accountId) {
    return enterLevelfillFlowByAccountId(accountId);
  }
  return override?.prop ? gotoAutomaticDeposit(override.prop) : undefined;
};

type DataWidgetProps = {
  dataWidgetFragment: FragmentType<typeof DataWidget_Yieldbox_Fragment>;
  /** Replaces the service's value. */
  valueOverride?: string;
  labelTextComponent?: TextComponent;
  valueTextComponent?: TextComponent;
  /** Account for a transfer that the tile starts. */
  accountId?: string;
  /**
   * Shows fullWidthTitle in place of label and value, so valueOverride and the two text components
   * have no effect then.
   */
  renderFullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Figure in a frame. A press opens its explanation or the page behind it. */
export const DataWidget = ({
  dataWidgetFragment,
  valueOverride,
  labelTextComponent = VelorText.Caption,
  valueTextComponent = VelorText.MoneyFour,
  accountId,
  renderFullWidth = false,
  style,
}: DataWidgetProps) => {
  const widget = getFragmentData(DataWidget_Yieldbox_Fragment, dataWidgetFragment);
  const { label, value, moreInfo, ctaOverride, dataWidgetId, fullWidthTitle } = widget;
  const dispatch = useDispatch();
  const borderColor = useColor('surface.divider');
  const [isOpen, setIsOpen] = useState(false);
  // Tracks before it branches, so that both outcomes are counted. If a widget has an explanation
  // and an override, the explanation wins and the override is not looked at.
  const press = () => {
    void dispatch(trackEvent('yieldbox-tile-clicked', { tileId: dataWidgetId }));
    if (moreInfo) {
      setIsOpen(true);
      return;
    }
    const lead = leadOf(ctaOverride, accountId);
    if (lead) void dispatch(lead);
  };
  const frame = [styles.frame, { borderColor }, style];
  // The override is chosen with a logical or, so an empty string does not blank the tile but falls
  // back to the service's value.
  const body = renderFullWidth ? (
    <FullWidthDataWidget title={fullWidthTitle} />
  ) : (
    <DataWidgetBody
      label={label}
      value={valueOverride || value}
      Label={labelTextComponent}
      Value={valueTextComponent}
    />
  );
  // With nothing to open, the tile is a plain view: it takes no presses, sends no event and mounts
  // no drawer.
  if (!moreInfo && !ctaOverride) return <View style={frame}>{body}</View>;
  // The drawer stays mounted beside the tile and is closed by passing null, not by removing it.
  return (
    <>
      <PressableOpacityV2 onPress={press} style={frame}>
        {body}
      </PressableOpacityV2>
      <YieldboxDrawer drawerInfo={isOpen ? moreInfo : null} onDismiss={() => setIsOpen(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 4, padding: 16 },
  label: { gap: 4 },
  narrow: { fontSize: 16 },
  shrinking: { flexShrink: 1 },
  flat: { gap: 8 },
  title: { flex: 1 },
});
