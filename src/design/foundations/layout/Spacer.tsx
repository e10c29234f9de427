import { memo } from 'react';
import { View } from 'react-native';

import { UnreachableCaseError } from '../../../core/reporting/errors';
import { useColorSetting_DEPRECATED } from '../theme/colors';

/** Spacing and padding are in units of 4 points. */
export const GRID_VALUE = 4;

export const getSpacingValue = (spacing: number) => spacing * GRID_VALUE;

interface SpacerProps {
  spacing: number;
  variant?: 'transparent' | 'divider';
}

const makeSpacer = (side: 'height' | 'width') =>
  memo(({ spacing, variant = 'transparent' }: SpacerProps) => {
    const divider = useColorSetting_DEPRECATED('divider');
    if (variant !== 'transparent' && variant !== 'divider') throw new UnreachableCaseError(variant);
    const backgroundColor = variant === 'divider' ? divider : undefined;
    return <View style={{ [side]: getSpacingValue(spacing), backgroundColor, pointerEvents: 'none' }} />;
  });

const V = makeSpacer('height');
const H = makeSpacer('width');

export const Spacer = { V, Vertical: V, H, Horizontal: H };
