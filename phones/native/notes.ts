import { tellFault } from './outside.ts';

interface Module {
  exports: { Logger?: { listener?: (logger: object, level: string, text: string, values: unknown[]) => void } };
}
type Define = (factory: (...given: unknown[]) => void, ...rest: unknown[]) => void;

const hear = (_logger: object, level: string, text: string, values: unknown[]) => {
  if (level !== 'error') return;
  const details = values.map((value) => (value as Error | undefined)?.stack ?? String(value));
  tellFault(`The app notes: ${text} ${details.join(' ')}`);
};

/**
 * Hears what the app notes as an error, which a release shows nowhere. Its logger can be reached only where the bundle
 * defines its modules.
 */
export const hearNotes = () => {
  const listenTo =
    (define: Define): Define =>
    (factory, ...rest) =>
      define(
        (...given) => {
          factory(...given);
          const { Logger } = (given[4] as Module).exports;
          if (Logger?.listener) Logger.listener = hear;
        },
        ...rest,
      );
  const set = (define: Define) => Object.defineProperty(globalThis, '__d', { value: listenTo(define) });
  Object.defineProperty(globalThis, '__d', { configurable: true, set });
};
