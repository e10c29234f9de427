/** Colors that stay visible on any video. */
export const filmColors = {
  backdrop: '#121212',
  cover: 'black',
  mark: 'white',
  track: 'rgba(255, 255, 255, 0.3)',
  chip: 'rgba(0, 0, 0, 0.5)',
};
