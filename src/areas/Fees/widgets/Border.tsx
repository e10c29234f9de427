import type { ViewProps } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';

/** A frame whose line is always the same, whatever else its caller changes. */
export const Border = ({ style, ...props }: ViewProps) => {
  const borderColor = useColor('surface.divider');
  return <BorderedBox {...props} style={[style, { borderColor, borderWidth: 1 }]} />;
};
