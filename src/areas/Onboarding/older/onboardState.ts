import { createPinScreens } from '../../../core/signIn/createPinState';
import type { SliceNames } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';
import type { RecordAction, StoreAction } from '../../../core/store/types';
import { initialFundingScreens, riskProfileScreens } from '../joining/screens';
import { openAccountScreens } from '../opening/openAccountState';
import { verifyPhoneScreens } from '../phone/phoneVerificationState';

export type OnboardState = FlowState & {
  /** Opens onboarding right after the log-in. */
  forceOnboarding: boolean;
  cryptoOptingInFlight: boolean;
  /** Strategy whose advertisement led to the install. */
  tailoredFlow: { type: 'Strategy'; strategyKey: string } | null;
  /** Answers to "How did you hear about us?". */
  attributionOptions: unknown[];
  skipAction?: StoreAction;
};

declare module '../../../core/store/types' {
  interface StoreState {
    onboard: OnboardState;
  }
}

export const promoScreens = ['OnboardPromoDelight', 'OnboardPromoCheckin', 'OnboardPromoComplete'] as const;

// Many of these pages no longer exist: navigating to them does nothing.
export const onboardScreens = [
  'OnboardGiftsDelight',
  'OnboardGiftsCheckin',
  'OnboardGiftComplete',
  ...promoScreens,
  'OnboardVerify',
  'OnboardPush',
  'OnboardAttribution',
  ...createPinScreens,
  'OnboardAccountCheckin',
  'OnboardSelectAccountToContinue',
  ...openAccountScreens,
  ...verifyPhoneScreens,
  'OnboardRiskProfileCheckin',
  'OnboardStrategyPreview',
  'OnboardCryptoOptIn',
  'OnboardCryptoLegal',
  ...riskProfileScreens,
  'OnboardFundingCheckin',
  ...initialFundingScreens,
  'OnboardDone',
] as const;

export const onboardInitialState: OnboardState = {
  ...flowInitialState,
  forceOnboarding: false,
  cryptoOptingInFlight: false,
  tailoredFlow: null,
  attributionOptions: [],
};

export const names: SliceNames = ['onboard', 'ONBOARD_SET_STATE', 'ONBOARD_RESET_STATE', 'SET_ONBOARD_NETWORK_ACTION'];

export const setOnboardState = <Field extends keyof OnboardState>(field: Field, value: OnboardState[Field]) => ({
  type: 'ONBOARD_SET_STATE',
  field,
  value,
});

/** Cleared only when the whole app is reset. */
export const reducer = (state = onboardInitialState, action: RecordAction): OnboardState => {
  if (action.type !== 'ONBOARD_SET_STATE') return state;
  const { field, value } = action as RecordAction & { field: string; value: unknown };
  return { ...state, [field]: value };
};
