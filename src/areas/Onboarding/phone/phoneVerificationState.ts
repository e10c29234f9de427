import { reducerOf, type SliceNames } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';

export type PhoneVerificationState = FlowState & {
  code: string;
  /** Number that received the last code. */
  phoneNumber: string;
  /** Whether the service had this number already. */
  wasOnRecord: boolean;
  sendCodeError: string | null;
  onboardProgressBar: boolean;
};

declare module '../../../core/store/types' {
  interface StoreState {
    phoneVerification: PhoneVerificationState;
  }
}

export const verifyPhoneScreens = ['VerifyPhone', 'VerifyPhoneCode'] as const;

export const phoneVerificationInitialState: PhoneVerificationState = {
  ...flowInitialState,
  code: '',
  phoneNumber: '',
  wasOnRecord: false,
  sendCodeError: null,
  onboardProgressBar: false,
};

export const names: SliceNames = [
  'phoneVerification',
  'PHONE_VERIFICATION_SET_STATE',
  'PHONE_VERIFICATION_RESET_STATE',
  'SET_PHONE_VERIFICATION_NETWORK',
];

export const reducer = reducerOf(names, phoneVerificationInitialState);
