/** A function that a page was given along. The service opens pages, too, and has none to give: what it writes there is nothing. */
export const givenFunction = <Given>(value: Given) =>
  typeof value === 'function' ? (value as Extract<Given, (...args: never[]) => unknown>) : undefined;
