import { admin } from '../../../core/accounts/admin';
import { trackEvent } from '../../../core/analytics/facade';
import type { Params } from '../../../core/navigation/types';
import { continueOnboarding } from '../../../core/ports';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useUserState } from '../../../core/user/selectors';
import { openFundingFlow } from './startFundingFlow';
import { useStartDeposit } from './useStartDeposit';

const EVENT = 'add-funds-pressed';

/** The press of a button outside the flows that adds money, to one strategy or to any. */
export const useAddFunds = (strategyKey?: string | null, extraProperties?: Params, allowAllStrategies?: boolean) => {
  const dispatch = useDispatch();
  const startDeposit = useStartDeposit();
  const userState = useUserState();
  const hasSeveralAccounts = useSelector((state) => admin.selectActiveAccounts(state).length > 1);
  const chosenAccountId = useSelector(generalAccountIdSelector);

  const press = (properties: Params, go: () => void) => ({
    onCTAPress: () => {
      void dispatch(trackEvent(EVENT, { ...properties, ...extraProperties }));
      go();
    },
  });

  if (userState === 'open') return press({ openState: true }, () => dispatch(continueOnboarding()));
  if (strategyKey) {
    const start = openFundingFlow('single-strategy-flow', {
      sourceType: 'external',
      accountId: hasSeveralAccounts ? undefined : chosenAccountId,
      destinationType: 'custom',
      destinations: [{ percent: 1, destination: strategyKey, amount: 0 }],
    });
    return press({ strategyKey, actionRequired: false }, () => startDeposit(start));
  }
  if (allowAllStrategies) {
    const start = openFundingFlow('default-funding-flow');
    return press({ strategyKey: 'all', actionRequired: false }, () => startDeposit(start));
  }
  return { onCTAPress: () => {}, CTAText: undefined };
};
