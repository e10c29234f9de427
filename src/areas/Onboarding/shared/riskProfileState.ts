import { Base, type SliceNames } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';
import type { RecordAction, StoreState } from '../../../core/store/types';

interface Answers {
  experience?: string;
  /** Bracket such as "lt50K", like `netWorth`. */
  income?: string;
  netWorth?: string;
  timeHorizon?: string;
}

export type RiskProfileState = FlowState & Answers & { flow?: unknown };

declare module '../../../core/store/types' {
  interface StoreState {
    riskProfile: RiskProfileState;
  }
}

export const riskProfileInitialState: RiskProfileState = flowInitialState;

export const names: SliceNames = [
  'riskProfile',
  'SET_RISK_PROFILE_FIELD',
  'CLEAR_RISK_PROFILE',
  'SET_RISK_PROFILE_NETWORK',
];

const SET_INPUT = 'SET_RISK_PROFILE_INPUT';
const setRiskProfileInput = (input: Answers) => ({ type: SET_INPUT, input });

class RiskProfileStateOnly extends Base<RiskProfileState> {
  readonly defaultState = riskProfileInitialState;

  protected override reduce(state: RiskProfileState, action: RecordAction): RiskProfileState {
    return action.type === SET_INPUT
      ? { ...state, ...(action as ReturnType<typeof setRiskProfileInput>).input }
      : super.reduce(state, action);
  }
}

export const { reducer } = new RiskProfileStateOnly(...names);

export const getRiskProfileCommon = ({ riskProfile }: StoreState) => {
  const { experience, income, netWorth, timeHorizon } = riskProfile;
  return experience && income && netWorth && timeHorizon ? { experience, income, netWorth, timeHorizon } : undefined;
};

/** Whether a low income and little wealth make some strategies unsuitable. */
export const isUnsuitable = ({ income, netWorth }: { income?: unknown; netWorth?: unknown }) =>
  (income === 'lt25K' || income === 'lt50K') && netWorth === 'lt50K';

export const showUnsuitableWarning = (state: StoreState) => isUnsuitable(getRiskProfileCommon(state) ?? {});
