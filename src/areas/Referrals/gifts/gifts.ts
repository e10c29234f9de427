import { createSelector } from '@reduxjs/toolkit';

import { accountHooks } from '../../../core/accounts/hooks';
import { readDate } from '../../../core/format/readDate';
import { createLatestRequest } from '../../../core/overlappingRequests';
import { giftsLogger } from '../../../core/reporting/loggers';
import { GET, type Reply } from '../../../core/rest/client';
import { inSession } from '../../../core/session';
import { useSelector } from '../../../core/store/hooks';
import type { StoreState, Thunk } from '../../../core/store/types';
import { type GiftDashboardInfo, type GiftRecord, setGifts, UserGiftRole, UserGiftStatus } from '../shared/giftsState';

const NO_GIFTS: GiftRecord[] = [];

const selectGifts = (state: StoreState) => state.gifts.gifts ?? NO_GIFTS;

const selectGiftsWhere = (matches: (gift: GiftRecord) => boolean) =>
  createSelector([selectGifts], (gifts) => gifts.filter(matches));

export const isUnsent = ({ userRole, status }: GiftRecord) =>
  userRole === UserGiftRole.sender && status === UserGiftStatus.unsent;

const selectUnsentGifts = selectGiftsWhere(isUnsent);
const selectSentGifts = selectGiftsWhere((gift) => gift.userRole === UserGiftRole.sender && !isUnsent(gift));
const selectReceivedGifts = selectGiftsWhere(({ userRole }) => userRole === UserGiftRole.receiver);

export const selectGiftById = (giftId: string) => (state: StoreState) =>
  selectGifts(state).find((gift) => gift.giftId === giftId);

const isExpired = ({ expiresAt }: GiftRecord) => Boolean(expiresAt) && readDate(expiresAt!).getTime() <= Date.now();

/** Gifts that can still be sent. */
export const useUnsentGifts = () => useSelector(selectUnsentGifts).filter((gift) => !isExpired(gift));
export const useSentGifts = () => useSelector(selectSentGifts);
export const useReceivedGifts = () => useSelector(selectReceivedGifts);
export const useGiftById = (giftId: string) => useSelector(selectGiftById(giftId));
export const useDashboardInfo = () => useSelector((state) => state.gifts.dashboardInfo);

/** Steps that are missing before a gift can be paid into an individual account. */
export const useMissingForGifts = () => {
  const account = accountHooks.useAccountByType('individual');
  return { needsToBeginAccountCreation: !account, needsRiskProfile: account?.flags.hasRiskProfile !== true };
};

/** Number of gift cards that need an action by the user. */
export const useHomeHeaderCTA = () => {
  const { needsRiskProfile } = useMissingForGifts();
  const received = useReceivedGifts().filter(({ status }) => status !== UserGiftStatus.redeemed);
  const numActionableGifts = useUnsentGifts().length + (needsRiskProfile ? received.length : 0);
  return { numActionableGifts, shouldShow: numActionableGifts > 0 };
};

export const logRefusal = (call: string, reply: object) =>
  giftsLogger.warn(`Got failure response at ${call}`, Object.keys(reply));

type GiftsReply = Reply & { gifts?: GiftRecord[]; promoInfo?: GiftDashboardInfo };

const loads = createLatestRequest();
const sends = createLatestRequest();

/** Called after sending a gift. Lists requested before are loaded again, because they would show it as unsent. */
export const noteSend = () => void sends.begin();

/** Loads the gifts into the store, and returns them. */
export const loadGifts = (): Thunk<Promise<GiftRecord[]>> => async (dispatch) => {
  const isLatest = loads.begin();
  const isCurrent = sends.track();
  const reply = await inSession(GET<GiftsReply>('/gifts'));
  if (!isCurrent()) return dispatch(loadGifts());
  if (!reply.success) {
    logRefusal('GET /gifts', reply);
    throw new Error(reply.errorMsg);
  }
  const { gifts = [], promoInfo } = reply;
  if (isLatest()) dispatch(setGifts({ gifts, ...(promoInfo && { dashboardInfo: promoInfo }) }));
  return gifts;
};
