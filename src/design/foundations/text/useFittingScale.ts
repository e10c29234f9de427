import { useWindowDimensions } from 'react-native';

type Measures = {
  /** `figureWidth`: maximum width of a digit at full size. `besides`: width of other content in the line. */
  figureWidth: number;
  besides?: number;
  /** Window width that the line can't use. */
  margins?: number;
};

/** Scale at which an amount fits on one line: below 1 only for very long amounts on small phones. */
export const useFittingScale = (text: string, { figureWidth, besides = 0, margins = 40 }: Measures) =>
  Math.min(1, (useWindowDimensions().width - margins) / (text.length * figureWidth + besides));
