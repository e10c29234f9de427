/** The row with the back button. */
export const NAVBAR_HEIGHT = 48;
/** Of the title's area, and how far a list is scrolled until the header over it has collapsed, unless it says otherwise. */
export const TITLE_HEIGHT = 58;
