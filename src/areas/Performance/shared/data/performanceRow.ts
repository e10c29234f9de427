/** One point of a performance chart. */
export interface PerformanceRow {
  /** With date and time. */
  timestamp: string;
  /** Dollars. */
  positionValue: number;
  /** Dollars since the start of the period. */
  changeDollars: number;
  /** The same as a fraction. */
  changePercent: number;
  /** The time-weighted return, a fraction. */
  twrPercent: number;
  /** What was paid in less what was taken out, in dollars. */
  netTransfers: number;
  /** The plotted value. */
  y: number;
  /** The value at the chart's foot, the same in all rows of a period. */
  y0: number;
  dateValue: string;
  primaryValue: string;
  secondaryValue?: string | null;
  tertiaryValue?: string | null;
}
