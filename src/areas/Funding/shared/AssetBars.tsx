/*
 * Turns dollars per asset type into shares of a total and hands them to StackedBar, cross-fading
 * from a spinner when show becomes true. Colours are resolved for the current theme mode first,
 * with the page's background as the last resort.
 */
import { View } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { type ByMode, getColorProps } from '../../../design/server/uiColor';
import { Animations } from '../../../design/widgets/animations/Animations';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { useAssetColors } from '../../Offerings/shared/assetTypeColor';
import { StackedBar } from './StackedBar';

/** Amount of one asset type. */
export type AssetBar = {
  assetTypeKey: string;
  displayName: string;
  /** Dollars; 0 for an asset type that is opted out. */
  amount: number;
  color: ByMode<string>;
};

type AssetBarsProps = {
  /** Total of which the bars are shares. */
  amount: number;
  assetBars: AssetBar[];
  show: boolean;
  overrideBarHeight?: number;
  overrideSpacerWidth?: number;
};

const HEIGHT = 40;

export const AssetBars = ({
  amount,
  assetBars,
  show,
  overrideBarHeight = HEIGHT,
  overrideSpacerWidth = 1,
}: AssetBarsProps) => {
  const { mode } = useTheme();
  const colorOf = useAssetColors();
  const background = useColor('surface.background');
  // $250 of $1,000 becomes 0.25. A total of 0 gives shares of 0, as dividing by it would give
  // Infinity. A type whose amount drops to 0 leaves the list, and StackedBar then shrinks its part
  // in place.
  const shares = assetBars
    .filter((bar) => bar.amount > 0)
    .map((bar) => ({
      key: bar.assetTypeKey,
      share: amount ? bar.amount / amount : 0,
      color: colorOf(bar.assetTypeKey, getColorProps(bar.color, mode)) ?? background,
    }));
  // The bar mounts when show becomes true and not before, so that its growth from zero isn't spent
  // behind the spinner.
  return (
    <Animations.CrossFade.DynamicHeights
      animate={show}
      InitialView={<Spinner height={overrideBarHeight} VelorColor="strategy-divider" />}
      FinalView={
        // Keeps its height before there are bars, as it is measured then.
        <View style={{ height: overrideBarHeight }}>
          {show && (
            <StackedBar shares={shares} height={overrideBarHeight} gap={overrideSpacerWidth} duration={600} growsIn />
          )}
        </View>
      }
    />
  );
};
