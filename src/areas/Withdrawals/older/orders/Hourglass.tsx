import Svg, { Circle, Path } from 'react-native-svg';

import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';

/** Hourglass for an order that is still waiting. */
export const Hourglass = () => {
  const glass = useColorSetting_DEPRECATED('fundingReceipt.hourglassIconPrimary');
  const ground = useColorSetting_DEPRECATED('fundingReceipt.hourglassIconSecondary');
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={12} fill={ground} />
      <Path
        d="M8 6.5h8M8 17.5h8M9 6.5v2.2L12 12l3-3.3V6.5M9 17.5v-2.2L12 12l3 3.3v2.2"
        fill="none"
        stroke={glass}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
};
