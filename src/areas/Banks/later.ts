// What is loaded later, and where it lies: the start has the address of this file alone.
export const linkingPages = async () => (await import('./linking/pages')).pages;
export const smallDepositsPages = async () => (await import('./smallDeposits/pages')).pages;
export const recurringPages = async () => (await import('./recurring/pages')).pages;
export const levelfillsPages = async () => (await import('./levelfills/pages')).pages;
export const plaidLink = () => import('./linking/plaidLink');
export const UpcomingTransferSummary = () => import('./recurring/UpcomingTransferSummary');
export const BankReLink = () => import('./linking/BankReLink');
export const automaticDeposits = () => import('./recurring/automaticDeposits');
export const microVerify = () => import('./smallDeposits/microVerify');
export const levelfills = () => import('./levelfills/levelfills');
