import { ENABLE_YIELDBOX } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';

/** For pages to which nothing leads while Yieldbox is switched off for everybody. */
export const useRequiredYieldbox = () => {
  if (!useFeatureFlag(ENABLE_YIELDBOX, false)) {
    throw new Error('This page is not accessible without correct flag permissions');
  }
};
