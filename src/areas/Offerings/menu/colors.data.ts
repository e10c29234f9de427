/** Of a card that lies on a dark picture. */
export const VEIL = 'rgba(255, 255, 255, 0.14)';

/** Over the picture at the top, from the screen's upper edge to the picture's foot. */
export const HERO_SHADE = [
  'rgba(0, 0, 0, 0.8)',
  'rgba(0, 0, 0, 0.6)',
  'rgba(0, 0, 0, 0.5)',
  'rgba(0, 0, 0, 0.6)',
  'rgba(0, 0, 0, 1)',
] as const;

/** Lets what moves come and go at the edges of its window. */
export const EDGE_FADES = {
  light: [
    'rgba(255, 255, 255, 1)',
    'rgba(255, 255, 255, 0)',
    'rgba(255, 255, 255, 0)',
    'rgba(255, 255, 255, 0)',
    'rgba(255, 255, 255, 1)',
  ],
  dark: [
    'rgba(30, 30, 30, 1)',
    'rgba(30, 30, 30, 0)',
    'rgba(30, 30, 30, 0)',
    'rgba(30, 30, 30, 0)',
    'rgba(30, 30, 30, 1)',
  ],
} as const;

/** Of a share for which the service has no colour. */
export const SHARE = { light: '#4E72F3', dark: '#DFE8FF' };

/** Of a strategy's performance. */
export const PERFORMANCE = {
  light: { ground: '#E9EEFE', text: '#2D4CBA' },
  dark: { ground: '#2C3550', text: '#C9D3FF' },
} as const;
