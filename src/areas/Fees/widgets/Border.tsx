import type { ViewProps } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';

/** Frame whose border a caller's style can't change. */
export const Border = ({ style, ...props }: ViewProps) => {
  const borderColor = useColor('surface.divider');
  return <BorderedBox {...props} style={[style, { borderColor, borderWidth: 1 }]} />;
};
