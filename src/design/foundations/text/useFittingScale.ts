import { useWindowDimensions } from 'react-native';

type Measures = {
  /** What a figure takes at most in the full size, and what stands beside the text. */
  figureWidth: number;
  besides?: number;
  /** What the line leaves free of the window's width. */
  margins?: number;
};

/** The part of its full size at which an amount fits on one line: 1 but for millions on a small phone. */
export const useFittingScale = (text: string, { figureWidth, besides = 0, margins = 40 }: Measures) =>
  Math.min(1, (useWindowDimensions().width - margins) / (text.length * figureWidth + besides));
