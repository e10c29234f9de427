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

/** The one way to the chat with the support team. */
export class Kustomer implements CRM {
  /** Rises with each log-out: what was begun before belongs to somebody who has left. */
  private age = 0;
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
      const begun = this.age;
      try {
        const { success, token } = await GET<ChatToken>('/user/v2/kustomer-chat');
        if (success !== true || !token) throw new Error('Could not get JWT token for Kustomer Chat Login');
        await this.inTurn(async () => {
          if (begun === this.age) await supportChat.logIn(token);
        });
      } catch (error) {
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
    this.age += 1;
    try {
      await this.inTurn(() => supportChat.logOut());
      generalLogger.log('Logged out of Kustomer');
    } catch (error) {
      generalLogger.error('Failed to log out of Kustomer', error);
    }
  }

  /** The chat takes an attribute only under a name that tells its type. */
  filterCustomAttributes(attributes: Record<string, unknown>) {
    return Object.fromEntries(
      Object.entries(attributes).filter(([name]) => attributeTypes.some((type) => name.endsWith(type))),
    );
  }

  /** A log-out that follows a log-in must also end after it. */
  private inTurn(step: () => Promise<void>) {
    const turn = this.last.then(step);
    this.last = turn.catch(() => {});
    return turn;
  }
}

let client: Kustomer | undefined;

/** Made when it is first asked for. */
export const getKustomer = () => (client ??= new Kustomer());
