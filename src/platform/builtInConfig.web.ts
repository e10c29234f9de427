/** In the browser the code and its settings always come together. */
export const builtInConfig = () => null;
