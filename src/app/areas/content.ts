import type { Feature } from '../../navigation/feature';
import { notBuiltPages, notBuiltSlice } from '../NotBuiltPage';

const contentViewScreens = ['Content/MivoQuestionViewer'];

const contentScreens = [
  ...contentViewScreens,
  'Content/MivoFeed',
  'Content/MivoQuestionViewer',
  'Content/UniversalContent',
  'Content/News',
  'Content/PortfolioUpdates',
];

export const content: Feature = {
  slices: { content: notBuiltSlice(11), contentEngagement: notBuiltSlice(12) },
  routes: {
    tabs: notBuiltPages(['Inbox']),
    signedIn: { 7: notBuiltPages(contentScreens), 13: notBuiltPages(['StaticStory']) },
  },
  routeNames: { signedIn: { 6: contentScreens, 9: ['StaticStory'] } },
};
