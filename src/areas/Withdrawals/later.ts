export const olderPages = async () => (await import('./older/pages')).pages;
export const WithdrawalTutorialDrawer = async () =>
  (await import('./tutorial/WithdrawalTutorialDrawer')).WithdrawalTutorialDrawer;
export const withdrawal = () => import('./older/withdrawal');
export const flowPages = async () => (await import('./flow/pages')).pages;
export const WithdrawContextProvider = () => import('./flow/WithdrawContextProvider');
