/** Browsers see to it themselves. */
export const useFocusInSight = (_isActive: boolean) => ({});
