import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from '../NotBuiltPage';

const announcementScreens = ['TreasuryGTM', 'PostLoginSplash'];

export const announcements: Feature = {
  routes: {
    modal: notBuiltPages(['GlobalModal']),
    home: notBuiltPages(['Home']),
    signedIn: { 16: notBuiltPages(announcementScreens) },
  },
  routeNames: { signedIn: { 16: announcementScreens } },
};
