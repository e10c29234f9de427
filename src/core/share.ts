import { Share } from 'react-native';

import { os } from '../platform/os';
import { enableSafeBackground } from './appState/state';
import type { Thunk } from './store/types';

/** Opens the phone's share sheet. On Android that leaves the app, which must not lock it. */
export const share =
  ({ message, url }: { message: string; url: string }): Thunk<Promise<{ action: string; activityType?: string }>> =>
  (dispatch) => {
    if (os !== 'android') return Share.share({ message, url }, { subject: message });
    dispatch(enableSafeBackground());
    return Share.share({ message: `${message} ${url}`, title: message }, { dialogTitle: message });
  };
