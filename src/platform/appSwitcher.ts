/** Android is told by its activity (`tools/withHiddenRecents.cjs`): there the package would report screenshots too. */
export const hideInAppSwitcher = async () => {};
