import { createSelector } from '@reduxjs/toolkit';

import { useSelector } from '../store/hooks';
import type { StoreState } from '../store/types';
import type { DefaultAccount } from './userState';

const NO_DEFAULT_ACCOUNT: DefaultAccount = { accountId: '', strategy: 'last' };

export const getUserSelector = (state: StoreState) => state.user.user;

export const isLoggedIn = (state: StoreState) => getUserSelector(state) !== null;

export const getUserState = (state: StoreState) => getUserSelector(state)?.state ?? null;

export const hasPin = (state: StoreState) => getUserSelector(state)?.hasPin ?? false;

/** Whether the app is protected by a PIN or biometrics. */
export const hasLock = (state: StoreState) => hasPin(state) || state.biometrics.hasUserEnrolled;

export const isVerified = (state: StoreState) => getUserSelector(state)?.isVerified ?? false;

export const getName = (state: StoreState) => {
  const user = getUserSelector(state);
  return user && (user.preferredName || (user.firstName ?? null));
};

export const getDisclosures = (state: StoreState) => {
  const user = getUserSelector(state);
  return user ? user.disclosures : 'Loading...';
};

export const getLegal = (state: StoreState) => getUserSelector(state)?.legal ?? null;

export const shouldForceLegalAgreements = (state: StoreState) =>
  isLoggedIn(state) && getUserState(state) !== 'open' && (getLegal(state)?.needsApproval ?? false);

export const getReferralCode = (state: StoreState) => getUserSelector(state)?.referralCode ?? null;

export const getDefaultAccount = (state: StoreState) =>
  getUserSelector(state)?.settings.defaultAccount ?? NO_DEFAULT_ACCOUNT;

export const getOboardingInfo = (state: StoreState) => getUserSelector(state)?.onboardingInfo;

/** Permanent announcement for investors who have finished onboarding. */
export const announcementSelector = createSelector([getUserSelector], (user) => {
  const permanent = user?.announcement?.permanent;
  return user && user.state !== 'open' && permanent?.text ? permanent : null;
});

export const useUser = () => useSelector(getUserSelector);

export const useIsUserFunded = () => useSelector((state) => Boolean(getUserSelector(state)?.firstInvestedAt));

export const useUserName = () => useSelector(getName);

export const useUserState = () => useSelector(getUserState);

export const useUserDisclosures = () => useSelector(getDisclosures);
