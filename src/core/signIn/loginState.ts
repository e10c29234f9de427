import { sliceOf, type SliceNames } from '../store/Base';
import { flowInitialState, type FlowState } from '../store/FlowBase';

/** What the service says to someone who came by a friend's invitation. */
export type ReferralWelcome = { title: string; text: string };

export type LoginState = FlowState & {
  email: string;
  /** Between the two steps of a sign-up only. */
  password: string;
  referralWelcome: ReferralWelcome | null;
  /** Of a log-in that still needs its second factor. It signs nothing but that step. */
  mfaToken?: string;
};

declare module '../store/types' {
  interface StoreState {
    login: LoginState;
  }
}

export const loginInitialState: LoginState = { ...flowInitialState, email: '', password: '', referralWelcome: null };

export const loginNames: SliceNames = ['login', 'LOGIN_SET_STATE', 'LOGIN_RESET_STATE', 'SET_LOGIN_NETWORK'];

/** What the start knows of it. What someone does to sign in comes with the pages for it. */
export const loginSlice = sliceOf(loginNames, loginInitialState);
