export const loadViews = async () => (await import('./views')).views;
