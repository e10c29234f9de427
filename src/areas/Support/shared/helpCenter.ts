/*
 * Opens the support site through the app's link thunk, whose promise is returned so that callers
 * can wait for it or handle its failure.
 */
import { enableSafeBackground } from '../../../core/appState/state';
import { SUPPORT_URL } from '../../../core/links';
import type { Thunk } from '../../../core/store/types';
import { openLink } from '../../../navigation/openLink';

/** Opens the articles of the support team. */
export const openHelpCenter = (): Thunk<Promise<void>> => (dispatch) => {
  dispatch(enableSafeBackground());
  return dispatch(openLink(SUPPORT_URL));
};
