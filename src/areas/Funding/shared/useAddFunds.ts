import { admin } from '../../../core/accounts/admin';
import { trackEvent } from '../../../core/analytics/facade';
import type { Params } from '../../../core/navigation/types';
import { continueOnboarding } from '../../../core/ports';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { StoreAction } from '../../../core/store/types';
import { useUserState } from '../../../core/user/selectors';
import { openFundingFlow } from './startFundingFlow';

const EVENT = 'add-funds-pressed';

/** Press handler for an "Add Funds" button outside the flows, for one strategy or any. */
export const useAddFunds = (strategyKey?: string | null, extraProperties?: Params, allowAllStrategies?: boolean) => {
  const dispatch = useDispatch();
  const userState = useUserState();
  const hasSeveralAccounts = useSelector((state) => admin.selectActiveAccounts(state).length > 1);
  const chosenAccountId = useSelector(generalAccountIdSelector);

  const press = (properties: Params, action: StoreAction) => ({
    onCTAPress: () => {
      void dispatch(trackEvent(EVENT, { ...properties, ...extraProperties }));
      dispatch(action);
    },
  });

  if (userState === 'open') return press({ openState: true }, continueOnboarding());
  if (strategyKey) {
    const start = openFundingFlow('single-strategy-flow', {
      sourceType: 'external',
      accountId: hasSeveralAccounts ? undefined : chosenAccountId,
      destinationType: 'custom',
      destinations: [{ percent: 1, destination: strategyKey, amount: 0 }],
    });
    return press({ strategyKey, actionRequired: false }, start);
  }
  if (allowAllStrategies) {
    return press({ strategyKey: 'all', actionRequired: false }, openFundingFlow('default-funding-flow'));
  }
  return { onCTAPress: () => {}, CTAText: undefined };
};
