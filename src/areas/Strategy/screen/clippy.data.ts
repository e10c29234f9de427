/** Equal in both modes: of the disc under a glyph, and of what lies on a video. */
export const clippyColors = { playDisc: '#EDEDED', overVideo: 'rgba(0, 0, 0, 0.3)' };
