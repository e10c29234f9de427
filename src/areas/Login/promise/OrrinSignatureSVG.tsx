import { Path, Svg } from 'react-native-svg';

import { useLightOrDark } from '../../../design/foundations/theme/colors';

const firstName =
  'M24 13c-10 1-19 12-18 23 1 9 9 12 17 6 9-7 12-22 7-28-2-2-4-2-6-1zm0 3c5-2 7 4 4 13-3 8-9 13-14 12-5-2-4-11 1-18 3-4 6-6 9-7zM37 41c3-8 6-13 9-12 2 1 0 4-1 8 4-7 8-10 10-8 1 1 0 3-1 6 3-5 6-8 9-7 2 1 1 4 0 7-1 4 0 5 3 3l1 1c-5 5-9 4-7-3 1-4 1-5 0-5-3 0-7 6-9 11l-3-1c2-6 4-10 3-11-3 0-8 6-10 12l-3-1c1-5 3-9 2-10-1 0-4 5-5 11z';
const lastName =
  'M76 12c2 10 3 19 3 28 7-9 14-18 20-28l3 1c-7 12-15 23-24 32l-2-1c0-11-1-21-3-31zM98 35c-4 5-4 9-1 9 3-1 6-5 8-10l2 1c-2 6-1 9 1 8 3-2 9-15 11-25 1-4 4-3 3 1-2 9-8 21-7 24 1 2 4 0 7-4-1-3 3-8 6-7s2 6-5 9c1 3 4 2 9-1l1 1c-6 6-12 6-13 1-5 4-9 4-9-1-3 4-8 5-9 1-3 4-8 6-10 2-2-3 0-8 5-11zM6 52c40-5 82-6 122-3v1c-41-2-82 0-122 4z';

export const OrrinSignatureSVG = () => {
  const fill = useLightOrDark('black', 'white');
  return (
    <Svg width={134} height={58} viewBox="0 0 134 58" fill={fill} accessibilityLabel="Signature of Orrin Vale">
      <Path d={firstName} fillRule="evenodd" />
      <Path d={lastName} />
    </Svg>
  );
};
