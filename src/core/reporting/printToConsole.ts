import type { Logger } from './Logger';
import { navLogger } from './loggers';

/** Metro maps stack strings to source locations, but not Error objects. */
const addStack = (value: unknown): unknown[] =>
  value instanceof Error ? [value, value.stack, ...(value.cause ? addStack(value.cause) : [])] : [value];

/** Writes to the developer console: problems, and each route change, to find a page's code. */
export const printToConsole: typeof Logger.listener = (logger, level, text, values) => {
  if (level === 'warn' || level === 'error') console[level](text, ...values.flatMap(addStack));
  else if (logger === navLogger) console.log(text, ...values);
};
