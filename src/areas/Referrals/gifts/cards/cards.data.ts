/** Offered for a gift card, each with a name for readers. The first is that of a card without one. */
export const cardColors = [
  { color: '#456BF2', name: 'Blue' },
  { color: '#2C2C2C', name: 'Black' },
  { color: '#DF8600', name: 'Orange' },
  { color: '#309C14', name: 'Green' },
  { color: '#9C1414', name: 'Red' },
] as const;

export const DEFAULT_CARD_COLOR = cardColors[0].color;

/** The light that falls on a card from one corner to the other. */
export const sheen = [
  'rgba(255, 255, 255, 0.09)',
  'rgba(255, 255, 255, 0.17)',
  'rgba(255, 255, 255, 0.11)',
  'rgba(0, 0, 17, 0.07)',
  'rgba(0, 0, 17, 0.09)',
] as const;

export const CARD_SHADOW = '2px 6px 10px rgba(0, 0, 0, 0.3)';
