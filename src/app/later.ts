// Lazy imports of this folder. The start bundle only contains the address of this file.
export const RichTextDrawer = async () => (await import('../sdui/richText/RichTextDrawer')).RichTextDrawer;
export const VersionUpgrade = () => import('../navigation/blocking/VersionUpgrade');
export const BlockUserAccountRestricted = () => import('../navigation/blocking/BlockUserAccountRestricted');
export const WebViewScreen = () => import('../navigation/web/WebViewScreen');
export const MFAModal = () => import('../areas/Login/mfa/MFAModal');
