import { os } from '../platform/os';
import { openShareSheet } from '../platform/share';
import type { ShareAnswer } from '../platform/share.types';
import { enableSafeBackground } from './appState/state';
import { generalLogger } from './reporting/loggers';
import type { Thunk } from './store/types';

/** Call before a share sheet opens. On Android it puts the app in the background, which must not lock it. */
export const expectShareSheet = (): Thunk => (dispatch) => {
  if (os === 'android') dispatch(enableSafeBackground());
};

/** Opens the share sheet. Rejects when the sheet fails. */
export const share =
  ({ message, url }: { message: string; url: string }): Thunk<Promise<ShareAnswer>> =>
  (dispatch) => {
    if (!message || !url) generalLogger.warn(`message ${message} and url ${url} are required to share`);
    dispatch(expectShareSheet());
    if (os !== 'android') return openShareSheet({ message, url }, { subject: message });
    return openShareSheet({ message: `${message} ${url}`, title: message }, { dialogTitle: message });
  };
