import { trackEvent } from '../../../../core/analytics/facade';
import { gotoYieldboxPromo } from '../../../../core/accounts/current';
import { goto } from '../../../../core/navigation/commands';
import { throwErrorSafe, UnreachableCaseError } from '../../../../core/reporting/errors';
import { useDispatch } from '../../../../core/store/hooks';
import {
  VelorMenuFundingFlow_QueryFragmentFragmentDoc,
  VelorMenuTransferScreen_QueryDocument,
} from '../../../../graphql/generated/typed/graphql';
import { useAccountsQuery, useYieldboxSettingQuery } from '../../../../graphql/generated/operations';
import { PopularInvestmentKey } from '../../../../graphql/generated/schema';
import { getFragmentData } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { openFundingFlow } from '../../../Funding/shared/startFundingFlow';
import { gotoStrategy } from '../../../Strategy/shared/gotoStrategy';

const offerings = {
  [PopularInvestmentKey.index_investing]: 'index-investing',
  [PopularInvestmentKey.managed_stocks]: 'managed-stocks',
};

export const useOpenPopularInvestment = () => {
  const dispatch = useDispatch();
  const menu = useQuery(VelorMenuTransferScreen_QueryDocument).data;
  const hasYieldbox = useYieldboxSettingQuery().data?.user?.settings?.yieldboxEnabled ?? false;
  const accountId = useAccountsQuery().data?.user?.accounts?.[0]?.accountId ?? '';

  const openYieldbox = () => {
    void dispatch(trackEvent('popular-investments-yieldbox-option--tap'));
    dispatch(hasYieldbox ? gotoStrategy('cash', { previewOnly: false, accountId }) : gotoYieldboxPromo(accountId));
  };

  const openOffering = (velorOfferingKey: string) => {
    const onSelect = () => {
      void dispatch(trackEvent('invest--tap', { component_id: `${velorOfferingKey}-screen` }));
      void dispatch(openFundingFlow('default-funding-flow', { velorOfferingKey }));
    };
    void dispatch(trackEvent(`popular-investments-${velorOfferingKey}-option--tap`));
    const velorMenuFundingFlowData = getFragmentData(VelorMenuFundingFlow_QueryFragmentFragmentDoc, menu);
    dispatch(goto('VelorOfferingScreen', { velorOfferingKey, velorMenuFundingFlowData, onSelect }));
  };

  const openPopularInvestment = (key: PopularInvestmentKey) => {
    if (!menu) return;
    if (key === PopularInvestmentKey.yieldbox) openYieldbox();
    else if (Object.hasOwn(offerings, key)) openOffering(offerings[key]);
    else throwErrorSafe(new UnreachableCaseError(key, `PopularInvestmentKey not supported: ${String(key)}`));
  };
  return { openPopularInvestment };
};
