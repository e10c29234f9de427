/** The day of one's strategies beside that of the markets. */
export const DailyBenchmarkComparison = (_props: { withBottomSpacer?: boolean }) => null;
