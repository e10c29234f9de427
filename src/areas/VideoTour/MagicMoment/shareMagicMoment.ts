import { trackEvent } from '../../../core/analytics/facade';
import { SITE_URL } from '../../../core/links';
import { share } from '../../../core/share';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';

const invitation = {
  message:
    "Hey! You should check out Velor. They've got a team of experts who can manage your money for you, and I think you might really like them.",
  url: `${SITE_URL}/?utm_source=share&utm_medium=magic_moment&utm_campaign=magic_moment`,
};

/** Shares an invitation from a page of the tour. */
export const shareMagicMoment =
  (properties: { sceneName: string }): Thunk =>
  (dispatch) => {
    void dispatch(trackEvent('shared-magic-moment', properties));
    void logFailure(dispatch(share(invitation)), 'The tour could not be shared');
  };
