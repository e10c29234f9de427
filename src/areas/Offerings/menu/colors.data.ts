/** Background of a card on a dark picture. */
export const VEIL = 'rgba(255, 255, 255, 0.14)';

/** Gradient over the hero picture, from top to bottom. */
export const HERO_SHADE = [
  'rgba(0, 0, 0, 0.8)',
  'rgba(0, 0, 0, 0.6)',
  'rgba(0, 0, 0, 0.5)',
  'rgba(0, 0, 0, 0.6)',
  'rgba(0, 0, 0, 1)',
] as const;

/** Gradient that fades moving items in and out at the edges. */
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

/** Fallback color of an allocation's share. */
export const SHARE = { light: '#4E72F3', dark: '#DFE8FF' };

/** Colors of the performance pill. */
export const PERFORMANCE = {
  light: { ground: '#E9EEFE', text: '#2D4CBA' },
  dark: { ground: '#2C3550', text: '#C9D3FF' },
} as const;
