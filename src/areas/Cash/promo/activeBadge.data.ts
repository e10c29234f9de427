/** The same in both modes. */
export const activeBadge = { text: '#456BF2', background: '#F0F1FC' };
