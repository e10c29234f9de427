/** Browsers control their own orientation. */
export const keepPhonesUpright = () => {};
