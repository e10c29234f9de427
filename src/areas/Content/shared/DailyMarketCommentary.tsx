/** What happened on the markets today. */
export const DailyMarketCommentary = (_props: { isFocused?: boolean; withBottomSpacer?: boolean }) => null;
