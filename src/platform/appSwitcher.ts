/** Android is told by its activity (`tools/withGuardedWindow.cjs`): there the package would report screenshots too. */
export const hideInAppSwitcher = async () => {};
