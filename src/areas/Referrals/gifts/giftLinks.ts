import { trackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import type { StoreAction, Thunk } from '../../../core/store/types';
import { makeUseGoTo } from '../../../navigation/hooks';
import type { GiftSendRequest } from '../shared/giftsState';

const withTracking =
  (step: StoreAction, eventName: string, properties?: object): Thunk =>
  (dispatch) => {
    void dispatch(trackEvent(eventName, { ...properties }));
    dispatch(step);
  };

export const useGoToCustomizeGift = makeUseGoTo((giftId: string) =>
  withTracking(goto('Gifts/Customize', { giftId }), 'gifts-customize-gift-viewed'),
);

export const useGoToSendGift = makeUseGoTo((request: GiftSendRequest) =>
  withTracking(goto('Gifts/Send', { request }), 'gifts-send-gift-viewed'),
);

export const useGoToGiftDetails = makeUseGoTo((giftId: string) =>
  withTracking(goto('Gifts/Details', { giftId }), 'gifts-gift-details-viewed', { giftId }),
);
