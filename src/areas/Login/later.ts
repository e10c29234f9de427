// What is loaded later, and where it lies: the start has the address of this file alone.
export const pages = async () => (await import('./pages')).pages;
