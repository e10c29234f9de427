/*
 * Keeps the latest report for each pair of strategy and account in the store, and judges whether
 * it has to be loaded again. Actions pass through `reduce`, which writes `reports` under the key
 * from `keyOf`. Selectors, getters and the request lookup build the same key, so its format can
 * only change in that one place. The getters wrap `reportSelector` and turn a missing report into
 * null.
 */
import { Base, baseInitialState, type BaseState } from '../store/Base';
import type { RecordAction, StoreState, Thunk } from '../store/types';

type Report = { lastReceivedAt?: Date | string | number; currValue?: number; [field: string]: unknown };
type StrategyReportState = BaseState & { reports: Record<string, Report> };
type Props = { strategyKey: string; accountId: string };

type ReportAction =
  | { type: 'RECEIVE_STRATEGY_REPORT'; key: string; report: Report }
  | { type: 'RECEIVE_STRATEGY_REPORT_VALUE'; key: string; currValue: number };

/**
 * Merges the type of this slice into the shared `StoreState`; it adds nothing at run time.
 */
declare module '../store/types' {
  interface StoreState {
    strategyReport: StrategyReportState;
  }
}

/**
 * Five minutes in milliseconds. A report of exactly this age still counts as fresh, because the
 * comparison is strict.
 */
const TIME_FRESH = 5 * 60_000;

const keyOf = (strategyKey: string, accountId: string) => `${strategyKey}_${accountId}`;

/**
 * Copies the state and the map instead of changing them, so that selectors comparing references
 * notice the new report while other reports keep theirs.
 */
const withReport = (state: StrategyReportState, key: string, report: Report): StrategyReportState => ({
  ...state,
  reports: { ...state.reports, [key]: report },
});

/** Performance reports by strategy and account. */
export class StrategyReportClass extends Base<StrategyReportState> {
  readonly defaultState: StrategyReportState = { ...baseInitialState, reports: {} };

  protected override reduce(state: StrategyReportState, action: RecordAction): StrategyReportState {
    const known = action as ReportAction;
    switch (known.type) {
      case 'RECEIVE_STRATEGY_REPORT':
        return withReport(state, known.key, known.report);
      case 'RECEIVE_STRATEGY_REPORT_VALUE':
        // Keeps the other fields of a known report. Without one, the spread of undefined adds
        // nothing and the entry holds only `currValue`; having no `lastReceivedAt`, it does not
        // pass for a fresh report.
        return withReport(state, known.key, { ...state.reports[known.key], currValue: known.currValue });
      default:
        return super.reduce(state, action);
    }
  }

  reportSelector(state: StoreState, { strategyKey, accountId }: Props): Report | undefined {
    return this.getState('reports', state)[keyOf(strategyKey, accountId)];
  }

  requestSelector(state: StoreState, { strategyKey, accountId }: Props) {
    return this.getRequest(state, keyOf(strategyKey, accountId));
  }

  keySelector(_: StoreState, { strategyKey }: Props) {
    return strategyKey;
  }

  accountIdPropsSelector(_: StoreState, { accountId }: Props) {
    return accountId;
  }

  shouldFetch(strategyKey: string, accountId: string, state: StoreState) {
    const report = this.getReport(strategyKey, accountId, state);
    if (!report) return true;
    if (this.requestSelector(state, { strategyKey, accountId }).inFlight) return false;
    // `new Date` accepts each of the declared forms: Date, string or number. A report from 4
    // minutes ago gives 240000, which is not above 300000, so it is kept; one from 6 minutes ago
    // gives 360000 and is fetched again.
    return !report.lastReceivedAt || Date.now() - new Date(report.lastReceivedAt).getTime() > TIME_FRESH;
  }

  setCurrentValue(strategyKey: string, accountId: string, currValue: number): Thunk {
    return (dispatch) => {
      dispatch({ type: 'RECEIVE_STRATEGY_REPORT_VALUE', key: keyOf(strategyKey, accountId), currValue });
    };
  }

  getCurrentValue(strategyKey: string, accountId: string, state: StoreState) {
    // `??` lets a value of 0 through; only a missing report or value becomes null.
    return this.getReport(strategyKey, accountId, state)?.currValue ?? null;
  }

  getReport(strategyKey: string, accountId: string, state: StoreState) {
    return this.reportSelector(state, { strategyKey, accountId }) ?? null;
  }
}

export const strategyReport = new StrategyReportClass(
  'strategyReport',
  'SET_STRATEGY_REPORT_FIELD',
  'RESET_STRATEGY_REPORT',
  'SET_STRATEGY_REPORT_NETWORK',
);
