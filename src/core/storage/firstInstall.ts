/** Stored from the first start of an install on, for as long as the install lasts. */
export const FIRST_INSTALL_KEY = 'IS_FIRST_APP_INSTALL';
