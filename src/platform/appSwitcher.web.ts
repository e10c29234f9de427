/** A browser takes no pictures of pages. */
export const hideInAppSwitcher = async () => {};
