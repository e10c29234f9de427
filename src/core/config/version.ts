/** The number of the build in the stores, and that of the update over the air on top of it. */
export const version = { native: 276, ota: 0 };
