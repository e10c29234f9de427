import { goto } from '../../core/navigation/commands';
import { goToAskVelorAnythingFeed, gotoInboxTab, goToUniversalContent } from '../../core/navigation/places';
import { contentScreens } from '../../core/navigation/routeLists';
import { baseInitialState, type BaseState } from '../../core/store/Base';
import { lazyScreen, lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import * as atoms from '../../sdui/atoms/ports';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import { reducer as mivoLikes } from './questions/sessionLikes';
import { reducer as contentEngagement } from './shared/engagement/engagementState';
import { useContentInteractionContextTrackTap } from './shared/tapContext';

const later = lazyFrom(() => import('./later'));

export const tryContent: LinkMatcher = ({ route }) => {
  const [area, universalContentId] = segments(route);
  return area === 'content' && universalContentId
    ? goToUniversalContent({ universalContentId, entryPoint: 'deeplink' })
    : null;
};

export const tryAskVelor: LinkMatcher = ({ route }) => {
  const [area, questionId] = segments(route);
  if (area !== 'ask-velor') return null;
  return questionId ? goto('Content/MivoQuestionViewer', { questionId }, { push: true }) : goToAskVelorAnythingFeed();
};

const tryInbox: LinkMatcher = ({ route }) => (segments(route)[0] === 'inbox' ? gotoInboxTab() : null);

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof contentScreens> {
    'Content/MivoQuestionViewer': { questionId: string };
    'Content/News': { entryPoint?: string; selectedFranchise?: string };
    'Content/PortfolioUpdates': { entryPoint?: string };
    'Content/UniversalContent': { universalContentId: string | number; entryPoint?: string; autoplayVideo?: boolean };
    StaticStory: { storyContentAttributes?: { url?: string } };
  }
}

declare module '../../core/store/types' {
  interface StoreState {
    /** Always empty, and never read. */
    content: BaseState;
  }
}

export const content: Area = {
  name: 'Content',
  slices: {
    content: (state = baseInitialState) => state,
    contentEngagement,
    mivoLikes,
  },
  routes: {
    tabs: { Inbox: lazyScreen(later('InboxScreen'), 'InboxScreen') },
    signedIn: {
      ...lazyScreens(later('pages'), [
        'Content/MivoFeed',
        'Content/MivoQuestionViewer',
        'Content/News',
        'Content/PortfolioUpdates',
      ]),
      ...lazyScreens(later('viewerPages'), ['Content/UniversalContent', 'StaticStory']),
    },
  },
  modals: { AskVelorAnything: later('AskVelorModal') },
  customActions: {
    NAVIGATE_CONTENT_VIDEO_VIEW: {
      needs: ['contentId'],
      run: (params) =>
        goToUniversalContent({
          universalContentId: params?.contentId as string,
          entryPoint: (params?.entryPoint ?? 'unknown_entry_point') as string,
        }),
    },
  },
  links: { 5: tryContent, 11: tryAskVelor, 13: tryInbox },
  fillPorts: () => {
    atoms.useContentInteractionContextTrackTap.fill(useContentInteractionContextTrackTap);
  },
};
