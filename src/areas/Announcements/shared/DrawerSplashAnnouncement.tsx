import { useEffect, useState } from 'react';

import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { FeatureAnnouncement } from '../../../core/user/userState';
import { useUntilGone } from '../../../design/widgets/drawer/useUntilGone';
import { lazyPart } from '../../../platform/lazyPart';
import { laterFrom, untilLoaded } from '../../../platform/laterCode';
import { whenSettled } from '../../../platform/whenIdle';
import { drawerFeatureAnnouncementSelector } from './featureAnnouncement';

const later = laterFrom(() => import('../later'));

const AnnouncedDrawer = lazyPart(untilLoaded(later('AnnouncedDrawer')), 'AnnouncedDrawer');

const DeviceNotifications = lazyPart(untilLoaded(later('DeviceNotifications')), 'DeviceNotifications');

// An unlock draws the home anew, but brings no new record.
const toldArrivals = new WeakSet<object>();

const useTellArrival = (announcement: FeatureAnnouncement | null) => {
  const dispatch = useDispatch();
  const event = announcement?.analyticsEvent;
  useEffect(() => {
    if (!event?.eventName || toldArrivals.has(event)) return;
    toldArrivals.add(event);
    void dispatch(trackEvent(event.eventName, event.properties ?? undefined));
  }, [event, dispatch]);
};

/** Nobody waits for the invitation: its code must not hold up the start. */
const useIsSettled = () => {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => whenSettled(() => setIsSettled(true)), []);
  return isSettled;
};

/** What the service announces on the home, in a drawer. */
export const DrawerSplashAnnouncement = () => {
  const current = useSelector(drawerFeatureAnnouncementSelector);
  useTellArrival(current);
  const shown = useUntilGone(current);
  return (
    <>
      {shown && <AnnouncedDrawer key={shown.announcementId} announcement={shown} isCurrent={current !== null} />}
      {useIsSettled() && <DeviceNotifications />}
    </>
  );
};
