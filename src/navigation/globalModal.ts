import { goto } from '../core/navigation/commands';
import { gotoSignedIn, gotoSignedOut } from '../core/navigation/places';
import { getCurrentRouteName } from '../core/navigation/queries';
import { isUnlockPending } from '../core/session';
import { settled } from '../core/store/settled';
import type { Thunk } from '../core/store/types';
import { isLoggedIn } from '../core/user/selectors';

export type ModalType =
  | 'AskVelorAnything'
  | 'MagicMomentFeedback'
  | 'CashAPYAnnouncement'
  | 'GTMAnnouncement'
  | 'PromoNudge'
  | 'PromoFundingCongrats'
  | 'DistributionAnnouncement'
  | 'PricingAnnouncement'
  | 'UpcomingInvestmentNotif';

/** No modal may lie over these. */
const HIDE_MODAL_ROUTES = ['CheckPin', 'Splash'];

/** Opens one of the modals that lie over the whole app. Behind a lock nothing opens. */
export const gotoGlobalModal =
  (modalType: ModalType): Thunk =>
  (dispatch, getState) => {
    if (isUnlockPending()) return;
    const route = getCurrentRouteName(getState().nav);
    if (!route || HIDE_MODAL_ROUTES.includes(route)) {
      void settled(dispatch(isLoggedIn(getState()) ? gotoSignedIn() : gotoSignedOut()));
    }
    dispatch(goto('GlobalModal', { modalType }));
  };
