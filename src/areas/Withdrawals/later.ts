export const legacyPages = async () => (await import('./legacy/pages')).pages;
export const WithdrawalTutorialDrawer = async () =>
  (await import('./tutorial/WithdrawalTutorialDrawer')).WithdrawalTutorialDrawer;
export const withdrawal = () => import('./legacy/withdrawal');
export const flowPages = async () => (await import('./flow/pages')).pages;
export const WithdrawContextProvider = () => import('./flow/WithdrawContextProvider');
