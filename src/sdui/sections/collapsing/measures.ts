/** Height of the row with the back button. */
export const NAVBAR_HEIGHT = 48;
/** Default height of the title area, which is also the distance that a header collapses. */
export const TITLE_HEIGHT = 58;
