/*
 * Offers one shared list as two screens: all activity, with optional filters to start from, and
 * scheduled activity, which takes none.
 */
import type { ScreenProps } from '../../../navigation/router/navigator';
import { ActivityListScreenContent } from './ActivityListScreenContent';

export const ActivityCenterScreen = ({ navigation }: ScreenProps<'ActivityCenter'>) => {
  const initialFilters = navigation.getParam('initialFilters');
  // Other initial filters remount the page.
  return (
    <ActivityListScreenContent key={JSON.stringify(initialFilters)} variant="all" initialFilters={initialFilters} />
  );
};

export const ScheduledActivityList = () => <ActivityListScreenContent variant="scheduled" />;
