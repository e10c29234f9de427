import type { ComponentProps } from 'react';

import { useColor, useLightOrDark } from '../../foundations/theme/colors';
import type { ColorToken } from '../../foundations/theme/palettes';
import { Button, type ButtonProps } from './Button';
import { ButtonLabel } from './ButtonParts';
import { useAccessibleTextColor } from './useAccessibleTextColor';

type AssetTypeButtonProps = {
  /** Key of the theme's asset colours. */
  assetTypeColor: string;
  buttonProps: ButtonProps & { variant: 'primary' | 'secondary' };
  labelProps?: ComponentProps<typeof ButtonLabel>;
  label: string;
};

/** In dark mode, a button in the colour of an asset type with a readable label. */
export const AssetTypeButton = ({ assetTypeColor, buttonProps, labelProps, label }: AssetTypeButtonProps) => {
  const assetColor = useColor(`assets.${assetTypeColor}.core` as ColorToken);
  const onAssetColor = useAccessibleTextColor({ backgroundColorHex: assetColor });
  const onSurface = useAccessibleTextColor({
    backgroundColorHex: useColor('surface.Z0'),
    hopefulTextColor: assetColor,
  });
  const isPlain = useLightOrDark(true, false);
  const filled = buttonProps.variant === 'primary';
  const style: ButtonProps['style'] = ({ pressed }) =>
    filled
      ? { backgroundColor: assetColor, borderColor: pressed ? 'transparent' : assetColor, borderWidth: pressed ? 0 : 1 }
      : { backgroundColor: 'transparent', borderColor: assetColor };
  return (
    <Button accessibilityLabel={label} {...buttonProps} style={isPlain ? buttonProps.style : style}>
      <ButtonLabel
        {...labelProps}
        style={[labelProps?.style, !isPlain && { color: filled ? onAssetColor : onSurface }]}
      >
        {label}
      </ButtonLabel>
    </Button>
  );
};
