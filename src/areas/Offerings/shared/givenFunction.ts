/** Route param if it is a function, else undefined: pages opened by the service get plain data there. */
export const givenFunction = <Given>(value: Given) =>
  typeof value === 'function' ? (value as Extract<Given, (...args: never[]) => unknown>) : undefined;
