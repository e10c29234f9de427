type AnyFunction = (...args: never[]) => unknown;

export type Port<F extends AnyFunction> = F & { fill: (implementation: F) => void };

const empty = new Set<string>();

/** Declares a function that core calls and a higher layer implements. */
export const port = <F extends AnyFunction>(name: string): Port<F> => {
  let filled: F | undefined;
  empty.add(name);
  const call = (...args: Parameters<F>) => {
    if (!filled) throw new Error(`Nothing fills the port ${name}`);
    return filled(...args);
  };
  const fill = (implementation: F) => {
    filled = implementation;
    empty.delete(name);
  };
  return Object.assign(call as unknown as F, { fill });
};

/** Throws if any port has no implementation: at start-up rather than at its first call. */
export const checkPorts = () => {
  if (empty.size) throw new Error(`Nothing fills these ports: ${[...empty].join(', ')}`);
};
