import { AppState } from 'react-native';

import { randomId } from '../../platform/randomId';

export type Properties = Record<string, unknown>;

type Call =
  | { type: 'track' | 'screen'; name: string; properties: Properties }
  | { type: 'identify'; userId: string; traits: Properties };

export type QueuedCall = Call & { messageId: string; timestamp: string };

interface Options {
  /** Sends a batch to the analytics service; rejects when it was not delivered. */
  send: (batch: QueuedCall[]) => Promise<void>;
}

const FLUSH_AT = 20;
const FLUSH_INTERVAL = 30_000;
// Queue limit while the service is unreachable; the oldest calls are dropped first.
const LONGEST_QUEUE = 1000;

/** Collects calls to the product-analytics service and sends them in batches. */
export class AnalyticsClient {
  private queue: QueuedCall[] = [];
  private readonly send: Options['send'];
  private isSending = false;

  constructor({ send }: Options) {
    this.send = send;
    setInterval(() => void this.flush(), FLUSH_INTERVAL);
    // iPhones also pass through "inactive", even for a look at the notifications: only "background" counts as leaving.
    let isAway = false;
    AppState.addEventListener('change', (state) => {
      if (state === 'active' && isAway) {
        isAway = false;
        this.track('Application Opened', { from_background: true });
      }
      if (state !== 'background') return;
      isAway = true;
      this.track('Application Backgrounded', {});
      void this.flush();
    });
    this.track('Application Opened', { from_background: false });
    void this.flush();
  }

  track(name: string, properties: Properties) {
    this.add({ type: 'track', name, properties });
  }

  screen(name: string, properties: Properties) {
    this.add({ type: 'screen', name, properties });
  }

  identify(userId: string, traits: Properties) {
    this.add({ type: 'identify', userId, traits });
  }

  async flush() {
    if (this.isSending || !this.queue.length) return;
    const batch = this.queue;
    this.queue = [];
    this.isSending = true;
    try {
      await this.send(batch);
    } catch {
      this.queue = [...batch, ...this.queue].slice(-LONGEST_QUEUE);
    } finally {
      this.isSending = false;
    }
  }

  private add(call: Call) {
    this.queue.push({ ...call, messageId: randomId(), timestamp: new Date().toISOString() });
    if (this.queue.length % FLUSH_AT === 0) void this.flush();
  }
}
