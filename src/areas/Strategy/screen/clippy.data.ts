/** Colors of the play button and of the badge on the video, the same in light and dark mode. */
export const clippyColors = { playDisc: '#EDEDED', overVideo: 'rgba(0, 0, 0, 0.3)' };
