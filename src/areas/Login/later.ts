export const pages = async () => (await import('./pages')).pages;
