/** Least height of the box with the commentary: that of two paragraphs of three lines. */
export const COMMENTARY_HEIGHT = 234;
