import { ENABLE_ACTIVITY_CENTER } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';

export const useShowActivityCenter = () => useFeatureFlag(ENABLE_ACTIVITY_CENTER, false);
