const startOf = (index: number, count: number) => Math.round((index / count) * 100) / 100;

/** The texts divide the video into equal parts. */
export const getCurrentAnnotation = (annotations: string[], percentWatched: number) =>
  annotations.findLast((_, index) => startOf(index, annotations.length) <= percentWatched);
