import type { LinkAsker } from '../core/pagesInside';
import { port } from '../core/port';
import { slot } from '../core/slot';
import type { StoreAction } from '../core/store/types';

// What widgets need from the layers above. `app/` fills them.

/** Opens a web page, a mail or a deep link. */
export const openLink = port<(link: string, asker?: LinkAsker) => StoreAction>('openLink');

/** Opens the chat with the support team. */
export const openChat = port<() => StoreAction>('openChat');

/** The navigation of the screen that is being drawn. */
export const useNavigation = port<() => { goBack: () => void }>('useNavigation');

/** Whether the screen that is being drawn is in front. */
export const useIsFocused = port<() => boolean>('useIsFocused');

/** The names of the routes from the root to the screen in front. */
export const useActiveNavigationRoutes = port<() => string[]>('useActiveNavigationRoutes');

/** A looping video without sound that fills its parent; tells once when it has begun to play. */
export const BackgroundVideo = slot<{ source: number | string | { uri: string }; onBeginPlaying: () => void }>(
  'BackgroundVideo',
);

/** The banner of what the service announces at present, if anything. */
export const ApiAnnouncement = slot<object>('ApiAnnouncement');

/** Whether the screen that is being drawn was opened on top of another. */
export const useCanGoBack = port<() => boolean>('useCanGoBack');
