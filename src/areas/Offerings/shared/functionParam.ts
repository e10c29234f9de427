/** Route param if it is a function, else undefined: pages opened by the service get plain data there. */
export const getFunctionParam = <Param>(value: Param) =>
  typeof value === 'function' ? (value as Extract<Param, (...args: never[]) => unknown>) : undefined;
