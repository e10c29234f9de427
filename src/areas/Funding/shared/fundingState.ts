import type { AccountType } from '../../../core/accounts/records';
import type { RecordAction, StoreState } from '../../../core/store/types';

export type FundingFlowType =
  | 'default-funding-flow'
  | 'edit-recurring-flow'
  | 'single-strategy-flow'
  | 'rollover-investing-flow';

/** One row of an allocation. */
export type FundingDestination = {
  /** A strategy's key, or "cash". */
  destination: string;
  /** Dollars. Rows of 0 stay in the state and are left out of what is sent. */
  amount: number;
  /** The share of the whole: 1 is all of it. */
  percent: number;
};

export type FundingRecurrence = {
  /** Repeats at regular intervals, or on fixed days of the month. */
  style: 'interval' | 'days';
  intervalPeriod?: string | null;
  intervalCount?: number | null;
  dayOfWeek?: string | null;
  /** 31 is the last day of the month. */
  days?: number[] | null;
  destinationType?: string | null;
};

export type FundingIraState = {
  /** A rollover, a contribution from a bank, or cash that lies in the IRA already. */
  fundingType?: 'rollover' | 'new' | 'cash';
  contributionYear?: number;
  retirementType?: 'ira' | '401k';
  rolloverType?: 'ira_traditional' | 'ira_roth' | 'mixed';
  /** Whether the investor still works for the sponsor of the 401(k). */
  employed?: boolean;
  executionType?: 'direct' | 'indirect';
  indirectMethod?: 'ach' | 'wire';
};

type FundingFlowOptions = {
  forceRecurring?: boolean;
  isEditRecurringDeposits?: boolean;
  skipInvestmentQuestionnaire?: boolean;
};

type Investment = Pick<FundingV3State, 'amount' | 'destinations' | 'investingPreference'>;

/** Answers and options of a funding flow. They stay until the next flow starts. */
export type FundingV3State = {
  /** Number of the flow in this session, so that late responses don't change a later flow. */
  run?: number;
  flowType?: FundingFlowType;
  accountId?: string;
  accountType?: AccountType;
  /** The account's own cash, or a linked bank. */
  sourceType?: 'cash' | 'external';
  /** Id of the linked bank. */
  sourceId?: string;
  amount?: number;
  destinations?: FundingDestination[];
  destinationType?: 'custom';
  investingPreference?: 'diy_preference' | 'recommendation_preference';
  velorOfferingKey?: string;
  isRecurring?: boolean;
  /** Null after the investor chose to deposit once. */
  recurring?: FundingRecurrence | null;
  ira?: FundingIraState;
  rollover?: { userRolloverId?: string };
  flow?: FundingFlowOptions;
  /** Called at the end of the flow, instead of going to the home tab. */
  onExit?: () => unknown;
  movementId?: string;
  systemIntentId?: string | null;
  firstTimeFunded?: boolean;
  /** The investment that the flow started with. It is restored when another account is chosen. */
  initialInvestment?: Investment;
  riskProfile?: { riskProfileStyle?: string; timeHorizon?: string };
};

declare module '../../../core/store/types' {
  interface StoreState {
    fundingV3: FundingV3State;
  }
}

type FundingAction =
  | { type: 'fundingV3/startFlow'; initialState: FundingV3State }
  | { type: 'fundingV3/setState'; state: Partial<FundingV3State> };

export const startFlowWith = (initialState: FundingV3State): FundingAction => ({
  type: 'fundingV3/startFlow',
  initialState,
});

/** Merges changes of `ira` and `flow`, and replaces all other fields. */
export const setFundingState = (state: Partial<FundingV3State>): FundingAction => ({
  type: 'fundingV3/setState',
  state,
});

const investmentOf = ({ amount, destinations, investingPreference }: FundingV3State): Investment => ({
  amount,
  destinations,
  investingPreference,
});

export const fundingV3Reducer = (state: FundingV3State = {}, action: RecordAction): FundingV3State => {
  const fundingAction = action as FundingAction;
  switch (fundingAction.type) {
    case 'fundingV3/startFlow':
      return {
        ...fundingAction.initialState,
        initialInvestment: investmentOf(fundingAction.initialState),
        run: (state.run ?? 0) + 1,
      };
    case 'fundingV3/setState':
      return {
        ...state,
        ...fundingAction.state,
        ira: { ...state.ira, ...fundingAction.state.ira },
        flow: { ...state.flow, ...fundingAction.state.flow },
      };
    default:
      return state;
  }
};

export const getFundingState = (state: StoreState) => state.fundingV3;
