import { useSelector } from '../../core/store/hooks';
import { ErrorBoundary } from '../../navigation/boundaries/ErrorBoundary';
import { DrawerSplashAnnouncement } from '../Announcements/shared/DrawerSplashAnnouncement';
import { drawerFeatureAnnouncementSelector } from '../Announcements/shared/featureAnnouncement';
import { HomeScreenV2 } from './HomeScreen';

const tags = { service: 'Announcements', feature: 'DrawerSplashAnnouncement' };

const Announced = () => {
  const announcementId = useSelector((state) => drawerFeatureAnnouncementSelector(state)?.announcementId);
  return (
    <ErrorBoundary tags={tags} source={announcementId}>
      <DrawerSplashAnnouncement />
    </ErrorBoundary>
  );
};

/** The home, and over it what the service announces. */
export const HomeWrapper = () => (
  <>
    <HomeScreenV2 />
    <Announced />
  </>
);
