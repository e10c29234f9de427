import { useState } from 'react';

import { gotoYieldboxPromo } from '../../../../core/accounts/current';
import { trackEvent } from '../../../../core/analytics/facade';
import { throwErrorSafe, UnreachableCaseError } from '../../../../core/reporting/errors';
import { useDispatch } from '../../../../core/store/hooks';
import { showError } from '../../../../core/store/showError';
import { useAccountsQuery, useYieldboxSettingQuery } from '../../../../graphql/generated/operations';
import { PopularInvestmentKey } from '../../../../graphql/generated/schema';
import { useQuery } from '../../../../graphql/hooks';
import { useSending } from '../../../../navigation/useSending';
import { openFundingFlow } from '../../../Funding/shared/startFundingFlow';
import { loadOffering } from '../../../Offerings/shared/loadMenu';
import { VelorMenuTransferScreen_Query } from '../../../Offerings/shared/offeringsMenu';
import { gotoStrategy } from '../../../Strategy/shared/gotoStrategy';

const offerings = {
  [PopularInvestmentKey.index_investing]: 'index-investing',
  [PopularInvestmentKey.managed_stocks]: 'managed-stocks',
};

/** `opening` is the offering that is still loading. */
export const useOpenPopularInvestment = () => {
  const dispatch = useDispatch();
  const { isSending, send } = useSending();
  const [opened, setOpened] = useState<PopularInvestmentKey>();
  // Prefetch, so that a press rarely has to wait.
  useQuery(VelorMenuTransferScreen_Query);
  const hasYieldbox = useYieldboxSettingQuery().data?.user?.settings?.yieldboxEnabled ?? false;
  const accountId = useAccountsQuery().data?.user?.accounts?.[0]?.accountId ?? '';

  const openYieldbox = () => {
    void dispatch(trackEvent('popular-investments-yieldbox-option--tap'));
    dispatch(hasYieldbox ? gotoStrategy('cash', { previewOnly: false, accountId }) : gotoYieldboxPromo(accountId));
  };

  const openOffering = (key: keyof typeof offerings) => {
    const velorOfferingKey = offerings[key];
    const onSelect = () => {
      void dispatch(trackEvent('invest--tap', { component_id: `${velorOfferingKey}-screen` }));
      void dispatch(openFundingFlow('default-funding-flow', { velorOfferingKey }));
    };
    void dispatch(trackEvent(`popular-investments-${velorOfferingKey}-option--tap`));
    void send(() => {
      setOpened(key);
      return loadOffering(velorOfferingKey, onSelect);
    }, showError);
  };

  const openPopularInvestment = (key: PopularInvestmentKey) => {
    if (key === PopularInvestmentKey.yieldbox) openYieldbox();
    else if (Object.hasOwn(offerings, key)) openOffering(key);
    else throwErrorSafe(new UnreachableCaseError(key, `PopularInvestmentKey not supported: ${String(key)}`));
  };
  return { opening: isSending ? opened : undefined, openPopularInvestment };
};
