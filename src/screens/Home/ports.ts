import { slot } from '../../core/slot';

// What the home shows of other areas. `app/` fills it.

/** The way to ask the team a question. */
export const AskVelorPill = slot<{ text: string }>('AskVelorPill');

/** Opens the chat with the support team. */
export const ContactUsPill = slot<object>('ContactUsPill');

export const DailyMarketCommentary = slot<{ isFocused?: boolean; withBottomSpacer?: boolean }>('DailyMarketCommentary');
export const DailyBenchmarkComparison = slot<{ withBottomSpacer?: boolean }>('DailyBenchmarkComparison');
export const TopMoversFeature = slot<{ withBottomDivider?: boolean }>('TopMoversFeature');
