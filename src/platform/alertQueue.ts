export type AlertButton = { text: string; onPress?: () => void; style?: 'default' | 'cancel' | 'destructive' };
type AlertRequest = { title: string; message?: string; buttons: AlertButton[]; isLockAlert?: boolean };

let queue: AlertRequest[] = [];
let isHeld = false;
const hosts = new Set<() => void>();

const notifyHosts = () => {
  for (const listener of hosts) listener();
};

const change = (next: AlertRequest[]) => {
  queue = next;
  notifyHosts();
};

/**
 * Browsers have no suitable system alert: this queue holds alerts for the subscribed host, which shows them one by one.
 */
export const alertQueue = {
  /** While the app is locked, only alerts of the lock screen. */
  current: (): AlertRequest | undefined => queue.find(({ isLockAlert }) => isLockAlert || !isHeld),
  hasHost: () => hosts.size > 0,
  subscribe: (listener: () => void) => {
    hosts.add(listener);
    return () => void hosts.delete(listener);
  },
  add: (alert: AlertRequest) => change([...queue, alert]),
  /** Closes the alert, then runs the pressed button's handler. */
  press: (alert: AlertRequest, button?: AlertButton) => {
    change(queue.filter((other) => other !== alert));
    button?.onPress?.();
  },
  hold: (next: boolean) => {
    isHeld = next;
    notifyHosts();
  },
  clear: () => change([]),
};
