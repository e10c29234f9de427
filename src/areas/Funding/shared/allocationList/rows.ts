import { numberFormat } from '../../../../core/format/numberFormat';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { type ByMode, valueForMode } from '../../../../design/server/uiColor';
import { useAssetColors } from '../../../Offerings/shared/assetTypeColor';

/** `percent` is a fraction of the whole, `amount` is in dollars. */
type Stats = { percent?: number | null; amount?: number | null };

export type StatAttribute = keyof Stats;

export const formatStat: Record<StatAttribute, (row: Stats) => string> = {
  percent: ({ percent }) => numberFormat.formatAsPercent(percent ?? 0, 1, false),
  amount: ({ amount }) => numberFormat.formatAsDollars(amount ?? 0),
};

/** The service sends one color for a row, or one for each mode. */
export const useRowColors = () => {
  const { mode } = useTheme();
  const placeholderColor = useColorSetting_DEPRECATED('imagePlaceholder');
  const ofAsset = useAssetColors();
  const colorOf = (assetType: string, color: ByMode<string>) =>
    ofAsset(assetType, color.default ?? valueForMode(color, mode)?.value) ?? placeholderColor;
  return { colorOf, placeholderColor };
};
