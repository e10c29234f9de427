/** Colors for a gift card, with names for screen readers. The first one is the default. */
export const cardColors = [
  { color: '#456BF2', name: 'Blue' },
  { color: '#2C2C2C', name: 'Black' },
  { color: '#DF8600', name: 'Orange' },
  { color: '#309C14', name: 'Green' },
  { color: '#9C1414', name: 'Red' },
] as const;

export const DEFAULT_CARD_COLOR = cardColors[0].color;

/** Diagonal light reflection on a card. */
export const sheen = [
  'rgba(255, 255, 255, 0.09)',
  'rgba(255, 255, 255, 0.17)',
  'rgba(255, 255, 255, 0.11)',
  'rgba(0, 0, 17, 0.07)',
  'rgba(0, 0, 17, 0.09)',
] as const;

export const CARD_SHADOW = '2px 6px 10px rgba(0, 0, 0, 0.3)';
