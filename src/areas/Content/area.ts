import { goto } from '../../core/navigation/commands';
import { goToAskVelorAnythingFeed, gotoInboxTab, goToUniversalContent } from '../../core/navigation/places';
import { contentScreens } from '../../core/navigation/routeLists';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { reducer as contentEngagement } from './engagement';
import { reducer as mivoLikes } from './questions/sessionLikes';
import * as atoms from '../../sdui/atoms/ports';
import type { Area } from '../area';
import { notBuiltPages, notBuiltSlice } from '../notBuilt';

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
    'Content/UniversalContent': { universalContentId: string | number; entryPoint?: string };
    StaticStory: NoParams;
  }
}

export const content: Area = {
  name: 'Content',
  slices: {
    content: notBuiltSlice(11),
    contentEngagement: { at: 12, reducer: contentEngagement },
    mivoLikes: { at: 35, reducer: mivoLikes },
  },
  routes: {
    tabs: notBuiltPages(['Inbox']),
    signedIn: { ...notBuiltPages(contentScreens), ...notBuiltPages(['StaticStory']) },
  },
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
    atoms.useContentInteractionContextTrackTap.fill(() => () => {});
  },
};
