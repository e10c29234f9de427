export const pages = async () => (await import('./pages')).pages;
export const closingPages = async () => (await import('./closing/pages')).pages;
export const pushPermission = async () => (await import('./shared/pushPermission')).pushPermission;
