import { withPlainErrors } from './plainErrors';

/**
 * In the browser no outside vendor is called: the local service notes down what would have gone to it,
 * and tests read it there.
 */
export const tellStandIn = (vendor: string, call: string, data: unknown) => {
  void fetch('/dev/reports', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ vendor, call, data: withPlainErrors(data) }),
  }).catch(() => {});
};
