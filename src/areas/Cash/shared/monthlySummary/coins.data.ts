/** Colours of the coins' faces and edges, and of the sparkles. */
export const coinColors = {
  light: { face: '#F6D46B', edge: '#D9A82B', mark: '#B98A14', sparkle: '#4FE8C1' },
  dark: { face: '#E2BC3E', edge: '#A87F16', mark: '#7C5C0B', sparkle: '#23A987' },
};
