export const screenPages = async () => (await import('./screen/pages')).pages;
export const promoPages = async () => (await import('./promo/pages')).pages;
export const optInPages = async () => (await import('./optIn/pages')).pages;
export const settingsPages = async () => (await import('./settings/pages')).pages;
export const links = () => import('./links');
export const CashBalanceSplitDrawer = async () =>
  (await import('./drawers/CashBalanceSplitDrawer')).CashBalanceSplitDrawer;
export const FDICInfoDrawer = async () => (await import('./drawers/FDICInfoDrawer')).FDICInfoDrawer;
