export const IRARolloverNavigateToScreen = () => import('./pages/IRARolloverNavigateToScreen');
export const RetirementRolloverReceipt = () => import('./pages/RetirementRolloverReceipt');
export const RolloverAutoInvestReviewScreen = () => import('./pages/RolloverAutoInvestReviewScreen');
export const intent = () => import('./intent');
export const cancelTransfer = () => import('./cancelTransfer');
export const AccountTypeDrawer = async () => (await import('./drawers/rolloverDrawers')).AccountTypeDrawer;
export const PreviousRolloverRecommendationWarningDrawer = async () =>
  (await import('./drawers/rolloverDrawers')).PreviousRolloverRecommendationWarningDrawer;
export const CancelDrawer = async () => (await import('./drawers/CancelDrawer')).CancelDrawer;
