import type { Logger } from './Logger';
import { navLogger } from './loggers';

/** Metro finds the place in the code for a stack, but not for an error. */
const withStack = (value: unknown): unknown[] =>
  value instanceof Error ? [value, value.stack, ...(value.cause ? withStack(value.cause) : [])] : [value];

/** What developers see on the console: what went wrong and, to find the code of a page, its route. */
export const printNote: typeof Logger.listener = (logger, level, text, values) => {
  if (level === 'warn' || level === 'error') console[level](text, ...values.flatMap(withStack));
  else if (logger === navLogger) console.log(text, ...values);
};
