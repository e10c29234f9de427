import { useWindowDimensions } from 'react-native';

type Measures = {
  /** What a figure takes at most in the full size, and what stands beside the text. */
  figureWidth: number;
  besides?: number;
};

const gutters = 40;

/** The part of its full size at which an amount fits on one line: 1 but for millions on a small phone. */
export const useFittingScale = (text: string, { figureWidth, besides = 0 }: Measures) =>
  Math.min(1, (useWindowDimensions().width - gutters) / (text.length * figureWidth + besides));
