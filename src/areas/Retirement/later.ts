export const IRARolloverNavigateToScreen = () => import('./pages/IRARolloverNavigateToScreen');
export const RetirementRolloverReceipt = () => import('./pages/RetirementRolloverReceipt');
export const RolloverAutoInvestReviewScreen = () => import('./pages/RolloverAutoInvestReviewScreen');
export const intent = () => import('./intent');
export const cancelTransfer = () => import('./cancelTransfer');
