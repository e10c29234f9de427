import { os } from '../platform/os';
import { openShareSheet } from '../platform/share';
import type { ShareAnswer } from '../platform/share.types';
import { enableSafeBackground } from './appState/state';
import { generalLogger } from './reporting/loggers';
import type { Thunk } from './store/types';

/**
 * Opens the share sheet. On Android it puts the app in the background, which must not lock it. Rejects when the sheet
 * fails.
 */
export const share =
  ({ message, url }: { message: string; url: string }): Thunk<Promise<ShareAnswer>> =>
  (dispatch) => {
    if (!message || !url) generalLogger.warn(`message ${message} and url ${url} are required to share`);
    if (os !== 'android') return openShareSheet({ message, url }, { subject: message });
    dispatch(enableSafeBackground());
    return openShareSheet({ message: `${message} ${url}`, title: message }, { dialogTitle: message });
  };
