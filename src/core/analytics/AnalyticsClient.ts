import { AppState } from 'react-native';

import { randomId } from '../../utils/randomId';
import { SAFE_TO_RETRY } from '../timeLimits';

export type Properties = Record<string, unknown>;

type Call =
  | { type: 'track' | 'screen'; name: string; properties: Properties }
  | { type: 'identify'; userId: string; traits: Properties };

export type QueuedCall = Call & { messageId: string; timestamp: string };

interface Options {
  /** Sends a batch to the analytics service. Resolves to the HTTP status, rejects without a response. */
  send: (batch: QueuedCall[], signal: AbortSignal) => Promise<number>;
}

const FLUSH_AT = 20;
const FLUSH_INTERVAL = 30_000;
const LONGEST_BATCH = 100;
// Queue limit while the service is unreachable; the oldest calls are dropped first.
const LONGEST_QUEUE = 1000;

/** Refused batches are refused again. 408 and 429 only ask to retry later. */
const shouldRetry = (status: number) => status >= 500 || status === 408 || status === 429;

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
    this.isSending = true;
    let isDone: boolean;
    do {
      const batch = this.queue.splice(0, LONGEST_BATCH);
      isDone = await this.deliver(batch);
      if (!isDone) this.queue.unshift(...batch);
    } while (isDone && this.queue.length >= FLUSH_AT);
    this.dropOldest();
    this.isSending = false;
  }

  /** Resolves to false if the batch must be sent again. */
  private async deliver(batch: QueuedCall[]) {
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), SAFE_TO_RETRY.timeLimit);
    try {
      return !shouldRetry(await this.send(batch, controller.signal));
    } catch {
      return false;
    } finally {
      clearTimeout(timer);
    }
  }

  private add(call: Call) {
    this.queue.push({ ...call, messageId: randomId(), timestamp: new Date().toISOString() });
    if (this.queue.length % FLUSH_AT === 0) void this.flush();
    this.dropOldest();
  }

  private dropOldest() {
    this.queue.splice(0, this.queue.length - LONGEST_QUEUE);
  }
}
