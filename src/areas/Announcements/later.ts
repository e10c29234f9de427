export const DeviceNotificationsDrawer = async () =>
  (await import('./deviceNotifications/DeviceNotificationsDrawer')).DeviceNotificationsDrawer;
export const CashAPYAnnouncementModal = async () =>
  (await import('./modals/CashAPYAnnouncement')).CashAPYAnnouncementModal;
export const DistributionAnnouncementModal = async () =>
  (await import('./modals/DistributionAnnouncement')).DistributionAnnouncementModal;
export const GTMAnnouncementModal = async () => (await import('./modals/GTMAnnouncement')).GTMAnnouncementModal;
export const PricingAnnouncementModal = async () =>
  (await import('./modals/PricingAnnouncement')).PricingAnnouncementModal;
export const UpcomingInvestmentNotifDrawer = async () =>
  (await import('./modals/UpcomingInvestmentNotif')).UpcomingInvestmentNotifDrawer;
export const TreasuryIncomeModal = async () => (await import('./modals/NotifiedDrawers')).TreasuryIncomeModal;
export const MonthlySummaryModal = async () => (await import('./modals/NotifiedDrawers')).MonthlySummaryModal;
export const GlobalModal = () => import('./GlobalModal');
export const TreasuryGTMScreen = () => import('./pages/TreasuryGTMScreen');
export const PostLoginSplash = () => import('./pages/PostLoginSplash');
export const ApiAnnouncement = () => import('./ApiAnnouncement');
export const AnnouncedDrawer = () => import('./announced/AnnouncedDrawer');
export const DeviceNotifications = () => import('./deviceNotifications/DeviceNotifications');
