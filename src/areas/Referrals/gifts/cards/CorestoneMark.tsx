import { Path } from 'react-native-svg';

import { Drawing } from '../../../../design/foundations/icons/Glyph';
import { useColor } from '../../../../design/foundations/theme/colors';

/** Three stones, one on the other. */
export const CorestoneMark = () => {
  const fill = useColor('text.onMedia');
  return (
    <Drawing width={12} height={12} viewBox="0 0 12 12">
      <Path d="M1.500 9.200h9a1.300 1.300 0 0 1 0 2.600h-9a1.300 1.300 0 0 1 0 -2.600Z" fill={fill} />
      <Path d="M3 5.300h6a1.300 1.300 0 0 1 0 2.600h-6a1.300 1.300 0 0 1 0 -2.600Z" fill={fill} />
      <Path d="M4.800 1.400h2.400a1.300 1.300 0 0 1 0 2.600h-2.400a1.300 1.300 0 0 1 0 -2.600Z" fill={fill} />
    </Drawing>
  );
};
