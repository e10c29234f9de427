import { useColor, useLightOrDark } from '../../foundations/theme/colors';

/** Brightness of "#RRGGBB" as people perceive it: green counts most. */
export const getIsColorBright = (color: string) => {
  const brightness = [299, 587, 114].reduce(
    (sum, weight, channel) => sum + weight * Number.parseInt(color.slice(1 + 2 * channel, 3 + 2 * channel), 16),
    0,
  );
  return brightness / 1000 >= 128 ? 'bright' : 'dark';
};

type Colors = {
  backgroundColorHex: string;
  /** Used if it is readable on the background. */
  hopefulTextColor?: string;
};

export const useAccessibleTextColor = ({ backgroundColorHex, hopefulTextColor }: Colors) => {
  const primary = useColor('text.primary');
  const onPrimary = useColor('text.onPrimary');
  const onBright = useLightOrDark(primary, onPrimary);
  const onDark = useLightOrDark(onPrimary, primary);
  const background = getIsColorBright(backgroundColorHex);
  if (hopefulTextColor && getIsColorBright(hopefulTextColor) !== background) return hopefulTextColor;
  return background === 'bright' ? onBright : onDark;
};
