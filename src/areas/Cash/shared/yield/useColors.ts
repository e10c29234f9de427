import { useColor } from '../../../../design/foundations/theme/colors';

export const useColors = () => ({
  innerDotColor: useColor('assets.cash.core'),
  outerDotColor: useColor('assets.cash.highlight'),
  textColor: useColor('text.onCash'),
});
