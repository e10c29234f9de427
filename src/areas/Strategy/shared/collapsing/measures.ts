/** The row with the back button. */
export const NAVBAR_HEIGHT = 48;
export const TITLE_HEIGHT = 58;
/** How far a list is scrolled until the header over it has collapsed. */
export const SCROLLABLE_HEIGHT = TITLE_HEIGHT;
