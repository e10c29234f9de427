/** In the browser, code and settings always come from the same build. */
export const builtInConfig = () => null;
