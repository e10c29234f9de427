/** Set at the first start of an install and kept as long as the app is installed. */
export const FIRST_INSTALL_KEY = 'IS_FIRST_APP_INSTALL';
