export const rewardsPages = async () => (await import('./rewards/pages')).pages;
export const giftsPages = async () => (await import('./gifts/pages')).pages;
export const CashPromoLikelihood = async () =>
  (await import('./rewards/drawers/CashPromoLikelihood')).CashPromoLikelihood;
export const CashPromoExplanation = async () => (await import('./rewards/drawers/explanations')).CashPromoExplanation;
export const FeeBreakPromoExplanation = async () =>
  (await import('./rewards/drawers/explanations')).FeeBreakPromoExplanation;
export const FeeBreakWhichFees = async () => (await import('./rewards/drawers/explanations')).FeeBreakWhichFees;
export const PromoNudgeDrawer = async () => (await import('./promoCodes/PromoNudgeDrawer')).PromoNudgeDrawer;
export const PromoFundingCongratsDrawer = async () =>
  (await import('./promoCodes/PromoFundingCongratsDrawer')).PromoFundingCongratsDrawer;
export const rewardLinks = () => import('./rewards/rewardLinks');
export const PromoCodesValidate = () => import('./promoCodes/PromoCodesValidate');
export const Referrals = () => import('./rewards/tab/Referrals');
