/**
 * Fill colours of the placeholder picture, one pair for each theme.
 */
export const avatarColors = {
  light: { main: '#FFFFFF', ground: '#ECEEFE' },
  dark: { main: '#000000', ground: '#606165' },
};
