import { withPlainErrors } from './plainErrors';

let notes: object[] = [];

const send = () => {
  const body = JSON.stringify({ notes });
  notes = [];
  void fetch('/dev/reports', { method: 'POST', headers: { 'Content-Type': 'application/json' }, body }).catch(() => {});
};

/**
 * In the browser no outside vendor is called: the local service notes down what would have gone to it,
 * and tests read it there. What is told at one moment goes together.
 */
export const tellStandIn = (vendor: string, call: string, data: unknown) => {
  if (!notes.length) queueMicrotask(send);
  notes.push({ vendor, call, data: withPlainErrors(data) });
};
