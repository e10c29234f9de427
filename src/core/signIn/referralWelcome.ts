import { getReferralCode } from '../ports';
import { pathSegment } from '../rest/pathSegment';
import { jsonStorage } from '../storage/jsonStorage';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';
import { loginSlice, type ReferralWelcome } from './loginState';

export const setWelcomeSeen = () => jsonStorage.set('referral-welcome/seen', true);

const loadReferralWelcome: Thunk<Promise<void>> = async (dispatch) => {
  const code = await getReferralCode();
  if (!code) return;
  const path = `/referral-data/${pathSegment(code)}`;
  const reply = await dispatch(loginSlice.GET<{ welcome: ReferralWelcome }>(path, undefined, 'referral'));
  if (reply.success) dispatch(loginSlice.setState('referralWelcome', reply.welcome ?? null));
};

/** Loads the welcome message for invited investors. Never fails. */
export const fetchRefferalData = (): Thunk<Promise<void>> => (dispatch) =>
  logFailure(dispatch(loadReferralWelcome), 'Error fetching the referral welcome');
