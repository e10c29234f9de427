/*
 * Turns one announcement into a drawer. The announcement first loses its nulls, then its
 * announcementDrawerId looks up an entry in dedicatedDrawers, whose schema checks the props for
 * that drawer. Without an entry, GenericDrawer renders the content itself. Both kinds get the same
 * show and onDismiss and sit inside AnnouncedRecord.
 */
import { useMemo } from 'react';

import { selectIsOnSplash } from '../../../core/appState/state';
import { INSIDE_WALDO } from '../../../core/config/config';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { FeatureAnnouncement } from '../../../core/user/userState';
import { OpensAutomatically } from '../../../design/widgets/modals/presentSheets';
import { useNavigationFocus } from '../../../navigation/hooks';
import { ownValue, withoutNulls } from '../../../utils/json';
import { useIsInviting } from '../deviceNotifications/inviting';
import { exitFeatureAnnouncement } from '../shared/featureAnnouncement';
import { dedicatedDrawers } from './dedicatedDrawers';
import type { DrawerContent } from './generic/content';
import { GenericDrawer } from './generic/GenericDrawer';
import { AnnouncedRecord } from './record';

type AnnouncedDrawerProps = {
  announcement: FeatureAnnouncement;
  /** False as soon as the drawer starts to close. */
  isCurrent: boolean;
};

/**
 * Drawer of one announcement. Mounts when the announcement arrives, but is only visible while the home page is in
 * front.
 */
export const AnnouncedDrawer = ({ announcement, isCurrent }: AnnouncedDrawerProps) => {
  const dispatch = useDispatch();
  const isHomeInFront = useNavigationFocus();
  const isOnSplash = useSelector(selectIsOnSplash);
  const isInviting = useIsInviting();
  // A false condition only hides the drawer. It stays mounted and appears once the last obstacle
  // is gone.
  const show = isCurrent && isHomeInFront && !isOnSplash && !isInviting && !INSIDE_WALDO;
  const onDismiss = () => {
    // exitFeatureAnnouncement isn't told which announcement is meant, so a dismissal that comes
    // while this drawer is already closing must dispatch nothing.
    if (isCurrent) dispatch(exitFeatureAnnouncement());
  };

  const content = useMemo(() => withoutNulls(announcement) as FeatureAnnouncement & DrawerContent, [announcement]);
  const dedicated = ownValue(dedicatedDrawers, content.announcementDrawerId ?? '');
  // A failed parse gives undefined, and then nothing is rendered. An announcement with a known id
  // doesn't fall back to the generic drawer.
  const props = useMemo(() => dedicated?.schema.safeParse(content.announcementDrawerProps).data, [dedicated, content]);
  const controls = { show, onDismiss };
  return (
    <AnnouncedRecord value={announcement}>
      <OpensAutomatically value>
        {dedicated ? (
          props && <dedicated.Drawer {...props} {...controls} />
        ) : (
          <GenericDrawer content={content} {...controls} />
        )}
      </OpensAutomatically>
    </AnnouncedRecord>
  );
};
