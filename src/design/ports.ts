import type { LinkSource } from '../core/inAppPages';
import { port } from '../core/port';
import { slot } from '../core/slot';
import type { StoreAction } from '../core/store/types';

// Functions and components that widgets need from higher layers. `app/` fills them.

/** Opens a web page, e-mail address or deep link. */
export const openLink = port<(link: string, source?: LinkSource) => StoreAction>('openLink');

/** Opens the support chat. */
export const openChat = port<() => StoreAction>('openChat');

/** Navigation of the current screen. */
export const useNavigation = port<() => { goBack: () => void }>('useNavigation');

/** Whether the current screen is in front. */
export const useIsFocused = port<() => boolean>('useIsFocused');

/** Route names from the root to the screen in front. */
export const useActiveNavigationRoutes = port<() => string[]>('useActiveNavigationRoutes');

/** A muted, looping video that fills its parent. Calls `onBeginPlaying` once. */
export const BackgroundVideo = slot<{ source: number | string | { uri: string }; onBeginPlaying: () => void }>(
  'BackgroundVideo',
);

/** Banner for the service's current announcement, if there is one. */
export const ApiAnnouncement = slot<object>('ApiAnnouncement');

/** Whether the current screen was opened on top of another one. */
export const useCanGoBack = port<() => boolean>('useCanGoBack');
