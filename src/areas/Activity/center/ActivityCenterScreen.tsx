import type { ScreenProps } from '../../../navigation/router/navigator';
import { ActivityListScreenContent } from './ActivityListScreenContent';

export const ActivityCenterScreen = ({ navigation }: ScreenProps<'ActivityCenter'>) => {
  const initialFilters = navigation.getParam('initialFilters');
  // Opened again with other filters while it is open, it begins afresh.
  return (
    <ActivityListScreenContent key={JSON.stringify(initialFilters)} variant="all" initialFilters={initialFilters} />
  );
};

export const ScheduledActivityList = () => <ActivityListScreenContent variant="scheduled" />;
