import { sliceOf, type SliceNames } from '../store/Base';
import { flowInitialState, type FlowState } from '../store/FlowBase';

/** Message for investors who were invited by a friend. */
export type ReferralWelcome = { title: string; text: string };

export type LoginState = FlowState & {
  email: string;
  /** Kept only between the two steps of a sign-up. */
  password: string;
  referralWelcome: ReferralWelcome | null;
  /** Token of a log-in that still needs its second factor. Only valid for that step. */
  mfaToken?: string;
};

declare module '../store/types' {
  interface StoreState {
    login: LoginState;
  }
}

export const loginInitialState: LoginState = { ...flowInitialState, email: '', password: '', referralWelcome: null };

export const loginNames: SliceNames = ['login', 'LOGIN_SET_STATE', 'LOGIN_RESET_STATE', 'SET_LOGIN_NETWORK'];

/** State only, for the start-up bundle. The log-in code loads with its pages. */
export const loginSlice = sliceOf(loginNames, loginInitialState);
