import type { ComponentProps } from 'react';
import { View } from 'react-native';

type ViewProps = ComponentProps<typeof View>;

/** A view with default props that callers can override. */
export const createStyledView = (preset: ViewProps = {}) =>
  function StyledView(props: ViewProps) {
    return <View {...preset} {...props} style={[preset.style, props.style]} />;
  };
