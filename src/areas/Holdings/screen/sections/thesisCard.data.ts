/** Gradient over the picture, darker towards the title. */
export const VEIL = ['rgba(0, 0, 0, 0.16)', 'rgba(0, 0, 0, 0.4)'] as const;
