import { useEffect, useState } from 'react';

import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { FeatureAnnouncement } from '../../../core/user/userState';
import { useContentUntilClosed } from '../../../design/widgets/drawer/useContentUntilClosed';
import { lazyFrom, retryUntilLoaded } from '../../../utils/lazyCode';
import { lazyComponent } from '../../../utils/lazyComponent';
import { whenSettled } from '../../../utils/whenIdle';
import { drawerFeatureAnnouncementSelector } from './featureAnnouncement';

const later = lazyFrom(() => import('../later'));

const AnnouncedDrawer = lazyComponent(retryUntilLoaded(later('AnnouncedDrawer')), 'AnnouncedDrawer');

const DeviceNotifications = lazyComponent(retryUntilLoaded(later('DeviceNotifications')), 'DeviceNotifications');

// Kept outside the component, because an unlock mounts the home again with the same record.
const trackedEvents = new WeakSet<object>();

const useTrackArrival = (announcement: FeatureAnnouncement | null) => {
  const dispatch = useDispatch();
  const event = announcement?.analyticsEvent;
  useEffect(() => {
    if (!event?.eventName || trackedEvents.has(event)) return;
    trackedEvents.add(event);
    void dispatch(trackEvent(event.eventName, event.properties ?? undefined));
  }, [event, dispatch]);
};

/** Loads the invitation to notifications late, so that its code doesn't slow down the start. */
const useIsSettled = () => {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => whenSettled(() => setIsSettled(true)), []);
  return isSettled;
};

/** Current announcement of the service, in a drawer on the home page. */
export const DrawerSplashAnnouncement = () => {
  const current = useSelector(drawerFeatureAnnouncementSelector);
  useTrackArrival(current);
  const shown = useContentUntilClosed(current);
  return (
    <>
      {shown && <AnnouncedDrawer key={shown.announcementId} announcement={shown} isCurrent={current !== null} />}
      {useIsSettled() && <DeviceNotifications />}
    </>
  );
};
