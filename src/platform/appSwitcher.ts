/**
 * Android is configured natively (`tools/withGuardedWindow.cjs`): the package's function would also report screenshots.
 */
export const hideInAppSwitcher = async () => {};
