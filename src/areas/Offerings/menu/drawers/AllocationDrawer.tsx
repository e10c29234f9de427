/*
 * Shows a split of an investment as a bar and a legend inside a drawer. Both are drawn from the
 * same list of shares, while the parent owns the open state and closes the drawer through
 * onDismiss. The content comes in as plain props, so the drawer doesn't depend on a particular
 * query.
 */
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { numberFormat } from '../../../../core/format/numberFormat';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { type ByMode, getColorProps } from '../../../../design/server/uiColor';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { AssetBars } from '../../../Funding/shared/AssetBars';
import { useAssetColors } from '../../shared/assetTypeColor';
import type { OwnDrawerProps } from './BasicDisclosureDrawer';

type Share = {
  /**
   * Serves as the color lookup key and also as the visible name, in the legend and as the
   * displayName of the bar.
   */
  assetTypeKey: string;
  /** From 0 to 1. */
  amount: number;
  /**
   * Holds a color for each theme mode; the legend resolves it for the current one.
   */
  color: ByMode<string>;
};

type AllocationDrawerProps = OwnDrawerProps & {
  header: string;
  subtitle?: string | null;
  assetBars: Share[];
  /**
   * Sent with the dismiss event to tell where the drawer was opened.
   */
  entryPoint: string;
};

const Legend = ({ assetBars }: Pick<AllocationDrawerProps, 'assetBars'>) => {
  const { mode } = useTheme();
  const colorOf = useAssetColors();
  return (
    <View style={styles.legend}>
      {assetBars.map(({ assetTypeKey, amount, color }, index) => {
        // The lookup gets both the asset type and the color from the data. If it yields no color,
        // the legend leaves the entry out, while the share is still passed to the bar.
        const backgroundColor = colorOf(assetTypeKey, getColorProps(color, mode));
        return (
          backgroundColor && (
            <View key={index} style={styles.entry}>
              <View style={[styles.square, { backgroundColor }]} />
              <VelorText.Caption>{`${numberFormat.formatAsPercent(amount, 0, false)} ${assetTypeKey}`}</VelorText.Caption>
            </View>
          )
        );
      })}
    </View>
  );
};

/** Explains how an investment is split. */
export const AllocationDrawer = ({
  header,
  subtitle,
  assetBars,
  entryPoint,
  isDrawerOpen,
  onDismiss,
}: AllocationDrawerProps) => {
  const trackEvent = useTrackEvent();
  // Runs when the drawer itself asks to close. The button at the bottom calls onDismiss directly
  // and so doesn't pass through this event.
  const dismiss = () => {
    void trackEvent('allocations-drawer--dismiss', { entryPoint, feature: 'Velor Menu' });
    onDismiss();
  };
  // The bar's total is 1 because the shares are fractions of a whole, such as 0.6 and 0.4.
  return (
    <Drawer show={isDrawerOpen} onDismiss={dismiss} label={header}>
      <VelorText.Heading2>{header}</VelorText.Heading2>
      <Spacer.V spacing={2.5} />
      {subtitle ? <VelorText.BodyOne color="text.secondary">{subtitle}</VelorText.BodyOne> : null}
      <Spacer.V spacing={4} />
      <AssetBars
        show
        amount={1}
        overrideBarHeight={12}
        overrideSpacerWidth={4}
        assetBars={assetBars.map((bar) => ({ ...bar, displayName: bar.assetTypeKey }))}
      />
      <Spacer.V spacing={3} />
      <Legend assetBars={assetBars} />
      <Spacer.V spacing={8} />
      <Buttons.Primary active text="Got It" onPress={onDismiss} />
    </Drawer>
  );
};

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16, rowGap: 8 },
  entry: { flexDirection: 'row', alignItems: 'center' },
  square: { width: 10, height: 10, borderRadius: 2, marginRight: 6 },
});
