const startOf = (index: number, count: number) => Math.round((index / count) * 100) / 100;

/** Each text has its share of the video. */
export const getCurrentAnnotation = (annotations: string[], percentWatched: number) =>
  annotations.findLast((_, index) => startOf(index, annotations.length) <= percentWatched);
