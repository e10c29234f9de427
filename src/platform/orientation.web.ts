/** The browser decides how it stands. */
export const keepPhonesUpright = () => {};
