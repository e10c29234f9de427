import { memo } from 'react';
import type { ViewStyle } from 'react-native';

import { Column, Row } from '../../foundations/layout/Layout';
import { getSpacingValue } from '../../foundations/layout/Spacer';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import type { LegacyColor } from '../../foundations/theme/legacyColors';

export const Line = memo(
  ({ color = 'listItem.line', verticalSpacing = 0 }: { color?: LegacyColor; verticalSpacing?: number }) => {
    const borderColor = useColorSetting_DEPRECATED(color);
    const marginVertical = getSpacingValue(verticalSpacing);
    return <Row style={{ height: 0, borderWidth: 0, borderBottomWidth: 1, borderColor, marginVertical }} />;
  },
);

export const EmphasisLine = () => <Line color="emphasis" />;

interface VerticalLineProps {
  lineWidth?: number;
  lineColor?: LegacyColor;
  lineStyle?: ViewStyle['borderStyle'];
  lineHeight?: number;
}

/** Line between the dots of a timeline. */
export const VerticalLine = memo(
  ({
    lineWidth = 1,
    lineColor = 'listItem.checkCircleFill.complete',
    lineStyle = 'solid',
    lineHeight,
  }: VerticalLineProps) => {
    const borderColor = useColorSetting_DEPRECATED(lineColor);
    const length = lineHeight ? { height: lineHeight } : { flex: 1 };
    return (
      <Column
        style={{ width: 0, borderWidth: lineWidth, borderColor, borderStyle: lineStyle, borderRadius: 1, ...length }}
      />
    );
  },
);
