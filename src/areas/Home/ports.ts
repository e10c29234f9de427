import { port } from '../../core/port';
import { slot } from '../../core/slot';
import type { StoreAction } from '../../core/store/types';

// What the home shows of other areas, and where it leads. `app/` fills it.

/** The way to ask the team a question. */
export const AskVelorPill = slot<{ text: string }>('AskVelorPill');

/** Opens the chat with the support team. */
export const ContactUsPill = slot<object>('ContactUsPill');

/** Begins a new conversation with the support team. */
export const openNewChat = port<() => StoreAction>('openNewChat');

export const DailyMarketCommentary = slot<{ isFocused?: boolean; withBottomSpacer?: boolean }>('DailyMarketCommentary');
export const DailyBenchmarkComparison = slot<{ withBottomSpacer?: boolean }>('DailyBenchmarkComparison');
export const TopMoversFeature = slot<{ withBottomDivider?: boolean }>('TopMoversFeature');

interface Chapter {
  progress: { status: string };
}
/** A chapter of the guided tour; null for an id that it does not have. */
export const useMagicMomentChapter = port<(chapterId: string) => { chapter: Chapter | null }>('useMagicMomentChapter');
export const useGoToMagicMomentChapter = port<() => (chapterId: string) => unknown>('useGoToMagicMomentChapter');

/** Opens the articles of the support team. */
export const openHelpCenter = port<() => StoreAction>('openHelpCenter');
