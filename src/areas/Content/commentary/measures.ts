/** Minimum height of the box with the commentary: two paragraphs of three lines. */
export const COMMENTARY_HEIGHT = 234;
