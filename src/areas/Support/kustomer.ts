/*
 * Connects the app to the support chat. One shared client is created on first use, and its
 * constructor starts the initialization. The other operations are mostly thunks to be dispatched
 * through the store. Log-in and log-out pass through one promise queue and share a counter, so a
 * log-in overtaken by a log-out is dropped. Failures to initialize, log in or log out are logged
 * here, while a failure to open the chat reaches the caller.
 */
import { enableSafeBackground, setIsInAppBrowserOpen } from '../../core/appState/state';
import { KUSTOMER_API_KEY, KUSTOMER_BRAND_ID, supportChatUrl } from '../../core/config/config';
import type { CRM } from '../../core/ports';
import { generalLogger } from '../../core/reporting/loggers';
import { GET, type Reply } from '../../core/rest/client';
import { SessionEnded } from '../../core/session';
import type { Thunk } from '../../core/store/types';
import { supportChat } from '../../platform/supportChat';

type ChatToken = Reply & { token?: string };

const attributeTypes = ['Num', 'At', 'Bool', 'Str', 'Txt', 'Url'];

/** Client of the support chat. */
export class Kustomer implements CRM {
  /** Increased by each log-out. A chat log-in that started before is dropped. */
  private logOutCount = 0;
  /**
   * Tail of the queue. It never rejects, because `enqueue` stores a promise whose error is caught.
   */
  private last: Promise<void> = Promise.resolve();

  constructor() {
    const account = { address: supportChatUrl, apiKey: KUSTOMER_API_KEY, brandId: KUSTOMER_BRAND_ID };
    supportChat.initialize(account).then(
      () => generalLogger.info('Kustomer: Initialized'),
      (error: unknown) => generalLogger.error('Kustomer: Failed to initialize', error),
    );
  }

  authenticate(): Thunk<Promise<void>> {
    return async () => {
      // Taken before the request. If the count is 0 here and a log-out raises it to 1 while the
      // token loads, the comparison below fails and the token isn't used.
      const begun = this.logOutCount;
      try {
        const { success, token } = await GET<ChatToken>('/user/v2/kustomer-chat');
        if (success !== true || !token) throw new Error('Could not get JWT token for Kustomer Chat Login');
        await this.enqueue(async () => {
          // Compared when the step runs, not when it is queued, since a log-out can also come
          // while the step waits for its turn.
          if (begun === this.logOutCount) await supportChat.logIn(token);
        });
      } catch (error) {
        // An ended session is passed over without a log entry. The promise resolves after other
        // errors too, so callers can't tell from it whether the log-in succeeded.
        if (!(error instanceof SessionEnded)) generalLogger.error('Kustomer: Error logging in', error);
      }
    };
  }

  openChatWindow(): Thunk<Promise<void>> {
    return async (dispatch) => {
      dispatch(enableSafeBackground());
      dispatch(setIsInAppBrowserOpen(true));
      await supportChat.openChat();
    };
  }

  openNewChat(): Thunk<Promise<void>> {
    return async (dispatch) => {
      dispatch(enableSafeBackground());
      await supportChat.openNewChat();
    };
  }

  closeChat(): Thunk<Promise<void>> {
    return async (dispatch) => {
      dispatch(enableSafeBackground());
      supportChat.close();
    };
  }

  updateUserAttributes(_attributes: Record<string, unknown>): Thunk<Promise<void>> {
    return async () => {
      generalLogger.warn('Kustomer.updateUserAttributes has not been implemented yet');
    };
  }

  async logout() {
    // Raised before queueing, so that log-ins already waiting see the new count.
    this.logOutCount += 1;
    try {
      await this.enqueue(() => supportChat.logOut());
      generalLogger.log('Logged out of Kustomer');
    } catch (error) {
      generalLogger.error('Failed to log out of Kustomer', error);
    }
  }

  /** Keeps attributes whose names end with their type: the chat accepts no others. */
  filterCustomAttributes(attributes: Record<string, unknown>) {
    // The match is case-sensitive: "scoreNum" and "joinedAt" are kept, "score" and "format" are
    // dropped.
    return Object.fromEntries(
      Object.entries(attributes).filter(([name]) => attributeTypes.some((type) => name.endsWith(type))),
    );
  }

  /** Runs steps one after another, so that a log-out can't overtake a log-in. */
  private enqueue(step: () => Promise<void>) {
    // The caller gets the promise that can reject, while the queue keeps the caught one. Otherwise
    // one failed step would stop all later ones.
    const turn = this.last.then(step);
    this.last = turn.catch(() => {});
    return turn;
  }
}

let client: Kustomer | undefined;

/** Created on first use. */
export const getKustomer = () => (client ??= new Kustomer());
