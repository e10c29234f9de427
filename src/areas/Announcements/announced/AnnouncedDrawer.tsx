import { useMemo } from 'react';

import { selectIsOnSplash } from '../../../core/appState/state';
import { INSIDE_WALDO } from '../../../core/config/config';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { FeatureAnnouncement } from '../../../core/user/userState';
import { useNavigationFocus } from '../../../navigation/hooks';
import { ownValue, withoutNulls } from '../../../sdui/json';
import { exitFeatureAnnouncement } from '../shared/featureAnnouncement';
import { dedicatedDrawers } from './dedicatedDrawers';

type AnnouncedDrawerProps = {
  announcement: FeatureAnnouncement;
  /** Not so any more while its drawer slides away. */
  isCurrent: boolean;
};

/** The drawer of one announcement. It works from the moment of its arrival, and can be seen while the home is in front. */
export const AnnouncedDrawer = ({ announcement, isCurrent }: AnnouncedDrawerProps) => {
  const dispatch = useDispatch();
  const isHomeInFront = useNavigationFocus();
  const isOnSplash = useSelector(selectIsOnSplash);
  const show = isCurrent && isHomeInFront && !isOnSplash && !INSIDE_WALDO;
  const onDismiss = () => dispatch(exitFeatureAnnouncement());

  const { announcementDrawerId, announcementDrawerProps } = announcement;
  const dedicated = ownValue(dedicatedDrawers, announcementDrawerId ?? '');
  const content = useMemo(
    () => dedicated?.schema.safeParse(withoutNulls(announcementDrawerProps)).data,
    [dedicated, announcementDrawerProps],
  );
  return dedicated && content && <dedicated.Drawer {...content} show={show} onDismiss={onDismiss} />;
};
