export const onboard = () => import('./older/onboard');
export const onboardV2 = () => import('./joining/onboardV2');
export const openAccount = () => import('./opening/openAccount');
export const accountRequest = () => import('./corrections/accountRequest');
export const VerifyAccountDrawer = async () => (await import('./documents/VerifyAccountDrawer')).VerifyAccountDrawer;
