import { tellFault } from '../../phones/native/outside.ts';

/** Where the app notes errors for its reports, it tells them here, too: see `app.ts`. */
const tellNote = (name: string, message: string, values: unknown[]) => {
  const details = values.map((value) => (value as Error | undefined)?.stack ?? String(value));
  tellFault(`The app notes, as an error of ${name}: ${message} ${details.join(' ')}`);
};

// It stays when all that phones lack is taken away.
Object.defineProperty(globalThis, 'tellNote', { value: tellNote });
