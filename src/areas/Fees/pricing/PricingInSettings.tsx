import { accountHooks } from '../../../core/accounts/hooks';
import { ENABLE_PRICING_EVERGREEN } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { useUserState } from '../../../core/user/selectors';
import type { ScreenProps } from '../../../navigation/router/navigator';
import FeesInInvestment from '../schedule/FeesInInvestment';
import { PricingAnnouncementScreen } from '../shared/PricingAnnouncementScreen';

/** Current fees. While fees are about to change, the announcement of the new ones. */
export const PricingInSettings = ({ navigation }: ScreenProps<'Fees'>) => {
  const isEvergreen = useFeatureFlag(ENABLE_PRICING_EVERGREEN, false);
  const isClient = useUserState() === 'client';
  // Undefined means the account in the switcher.
  const accountId = accountHooks.useSelectedOpenAccountId() ?? undefined;
  return isEvergreen && isClient ? (
    <FeesInInvestment accountId={accountId} />
  ) : (
    <PricingAnnouncementScreen onExit={navigation.goBack} />
  );
};
