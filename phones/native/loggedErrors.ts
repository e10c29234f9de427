import { reportFault } from './outside.ts';

interface Module {
  exports: { Logger?: { listener?: (logger: object, level: string, text: string, values: unknown[]) => void } };
}
type Define = (factory: (...given: unknown[]) => void, ...rest: unknown[]) => void;

const reportIfError = (_logger: object, level: string, text: string, values: unknown[]) => {
  if (level !== 'error') return;
  const details = values.map((value) => (value as Error | undefined)?.stack ?? String(value));
  reportFault(`The app notes: ${text} ${details.join(' ')}`);
};

/**
 * Reports errors that the app logs, because a release shows them nowhere. The only way to its logger is to intercept
 * the bundle's module definitions.
 */
export const reportLoggedErrors = () => {
  const listenTo =
    (define: Define): Define =>
    (factory, ...rest) =>
      define(
        (...given) => {
          factory(...given);
          const { Logger } = (given[4] as Module).exports;
          if (Logger?.listener) Logger.listener = reportIfError;
        },
        ...rest,
      );
  const set = (define: Define) => Object.defineProperty(globalThis, '__d', { value: listenTo(define) });
  Object.defineProperty(globalThis, '__d', { configurable: true, set });
};
