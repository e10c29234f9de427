import { logFailure } from '../../../core/store/logFailure';
import type { StoreState, Thunk } from '../../../core/store/types';
import { getUserSelector } from '../../../core/user/selectors';
import { user } from '../../../core/user/user';
import type { FeatureAnnouncement } from '../../../core/user/userState';

type MaybeAnnouncement = FeatureAnnouncement | null | undefined;

const isOfType = (type: string) => (announcement: MaybeAnnouncement) => announcement?.type === type;

export const isUrlFeatureAnnouncement = isOfType('Announcement/Url');
export const isDrawerFeatureAnnouncement = isOfType('Announcement/Drawer');

const linksTo =
  (...names: string[]) =>
  (announcement: MaybeAnnouncement) =>
    isUrlFeatureAnnouncement(announcement) &&
    names.some((name) => announcement?.url === `velorinvest://velornative/announcement/${name}`);

export const isCashApyModalAnnouncement = linksTo('cash');
export const isIncomeAnnouncementModal = linksTo('income');
export const isPricingModalAnnouncement = linksTo('pricing');
export const isGTMModalAnnouncement = linksTo('gtm', 'ark');

/** The current announcement. One from a tapped notification takes priority over the one in the user's record. */
export const featureAnnouncementSelector = (state: StoreState): FeatureAnnouncement | null =>
  state.user.pushNotificationFeatureAnnouncement ?? getUserSelector(state)?.featureAnnouncement ?? null;

export const drawerFeatureAnnouncementSelector = (state: StoreState) => {
  const announcement = featureAnnouncementSelector(state);
  return isDrawerFeatureAnnouncement(announcement) ? announcement : null;
};

const endAnnouncement =
  ({ announcementId }: FeatureAnnouncement): Thunk =>
  (dispatch) => {
    dispatch(user.clearFeatureAnnouncement());
    void logFailure(
      dispatch(user.postFeatureAnnouncementSeen(announcementId)),
      'An announcement could not be marked as seen',
    );
  };

/** Ends the current announcement, and reports it as seen in the background. */
export const exitFeatureAnnouncement = (): Thunk => (dispatch, getState) => {
  const announcement = featureAnnouncementSelector(getState());
  if (announcement) dispatch(endAnnouncement(announcement));
};

/** Ends the announcement in the user's record if it belongs to the given drawer. */
export const exitFeatureAnnouncementByDrawerId =
  (drawerId: string): Thunk =>
  (dispatch, getState) => {
    const announcement = getUserSelector(getState())?.featureAnnouncement;
    if (!isDrawerFeatureAnnouncement(announcement) || announcement?.announcementDrawerId !== drawerId) return;
    dispatch(endAnnouncement(announcement));
  };
