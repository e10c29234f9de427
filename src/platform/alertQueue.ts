export type AlertButton = { text: string; onPress?: () => void; style?: 'default' | 'cancel' | 'destructive' };
type AlertRequest = { title: string; message?: string; buttons: AlertButton[] };

let queue: AlertRequest[] = [];
const hosts = new Set<() => void>();

const change = (next: AlertRequest[]) => {
  queue = next;
  for (const redraw of hosts) redraw();
};

/** Where the browser has no system alert: what waits to be shown, one after another, by whoever subscribes. */
export const alertQueue = {
  current: (): AlertRequest | undefined => queue[0],
  hasHost: () => hosts.size > 0,
  subscribe: (redraw: () => void) => {
    hosts.add(redraw);
    return () => void hosts.delete(redraw);
  },
  add: (alert: AlertRequest) => change([...queue, alert]),
  /** Closes the alert on display, then does what the pressed button says. */
  press: (button?: AlertButton) => {
    change(queue.slice(1));
    button?.onPress?.();
  },
};
