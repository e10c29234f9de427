/**
 * Gives each screen module its own `import()`, which loads the code when the function is called.
 */
export const TransferHistory = () => import('./receipts/TransferHistory');
export const ReweightReceipt = () => import('./receipts/ReweightReceipt');
export const ActivityCenterScreen = () => import('./center/ActivityCenterScreen');
export const AccountActionDetail = () => import('./receipts/AccountActionDetail');
export const PaymentDetail = () => import('./receipts/PaymentDetail');
