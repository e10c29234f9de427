import { createSelector } from '@reduxjs/toolkit';

import { accountHooks } from '../../../core/accounts/hooks';
import { readDate } from '../../../core/format/readDate';
import { createLatest } from '../../../core/latest';
import { giftsLogger } from '../../../core/reporting/loggers';
import { GET, type Reply } from '../../../core/rest/client';
import { inSession } from '../../../core/session';
import { useSelector } from '../../../core/store/hooks';
import type { StoreState, Thunk } from '../../../core/store/types';
import { type GiftDashboardInfo, type GiftRecord, setGifts, UserGiftRole, UserGiftStatus } from '../shared/giftsState';

const NO_GIFTS: GiftRecord[] = [];

const selectGifts = (state: StoreState) => state.gifts.gifts ?? NO_GIFTS;

const giftsThat = (belong: (gift: GiftRecord) => boolean) =>
  createSelector([selectGifts], (gifts) => gifts.filter(belong));

export const isUnsent = ({ userRole, status }: GiftRecord) =>
  userRole === UserGiftRole.sender && status === UserGiftStatus.unsent;

const selectUnsentGifts = giftsThat(isUnsent);
const selectSentGifts = giftsThat((gift) => gift.userRole === UserGiftRole.sender && !isUnsent(gift));
const selectReceivedGifts = giftsThat(({ userRole }) => userRole === UserGiftRole.receiver);

export const selectGiftById = (giftId: string) => (state: StoreState) =>
  selectGifts(state).find((gift) => gift.giftId === giftId);

const isExpired = ({ expiresAt }: GiftRecord) => Boolean(expiresAt) && readDate(expiresAt!).getTime() <= Date.now();

/** Those that can still be sent. */
export const useUnsentGifts = () => useSelector(selectUnsentGifts).filter((gift) => !isExpired(gift));
export const useSentGifts = () => useSelector(selectSentGifts);
export const useReceivedGifts = () => useSelector(selectReceivedGifts);
export const useGiftById = (giftId: string) => useSelector(selectGiftById(giftId));
export const useDashboardInfo = () => useSelector((state) => state.gifts.dashboardInfo);

/** What an individual account still lacks before a gift can be paid into it. */
export const useMissingForGifts = () => {
  const account = accountHooks.useAccountByType('individual');
  return { needsToBeginAccountCreation: !account, needsRiskProfile: account?.flags.hasRiskProfile !== true };
};

/** How many gift cards wait for the investor to do something about them. */
export const useHomeHeaderCTA = () => {
  const { needsRiskProfile } = useMissingForGifts();
  const received = useReceivedGifts().filter(({ status }) => status !== UserGiftStatus.redeemed);
  const numActionableGifts = useUnsentGifts().length + (needsRiskProfile ? received.length : 0);
  return { numActionableGifts, shouldShow: numActionableGifts > 0 };
};

export const logRefusal = (call: string, reply: object) =>
  giftsLogger.warn(`Got failure response at ${call}`, Object.keys(reply));

type GiftsReply = Reply & { gifts?: GiftRecord[]; promoInfo?: GiftDashboardInfo };

const loads = createLatest();
const sends = createLatest();

/** A gift card has gone out: what was asked for before that would put it back among the unsent ones. */
export const noteSend = () => void sends.begin();

/** Gives what the service answered. */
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
