import { serializeErrors } from '../utils/serializeErrors';

let notes: object[] = [];

const send = () => {
  const body = JSON.stringify({ notes });
  notes = [];
  void fetch('/dev/reports', { method: 'POST', headers: { 'Content-Type': 'application/json' }, body }).catch(() => {});
};

/**
 * Sends analytics calls to the local service instead of the vendors, for tests to read. Calls from the same moment are
 * sent together.
 */
export const reportToLocalService = (vendor: string, call: string, data: unknown) => {
  if (!notes.length) queueMicrotask(send);
  notes.push({ vendor, call, data: serializeErrors(data) });
};
