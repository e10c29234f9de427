/** Same colours in light and dark mode. */
export const activeBadge = { text: '#456BF2', background: '#F0F1FC' };
