export const pages = async () => (await import('./pages')).pages;
export const viewerPages = async () => (await import('./viewer/pages')).pages;
export const AskVelorModal = async () => (await import('./questions/AskVelorModal')).AskVelorModal;
export const InboxScreen = () => import('./inbox/InboxScreen');
