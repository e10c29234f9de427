import { useState } from 'react';

import { admin } from '../../../core/accounts/admin';
import { gotoHomeTab } from '../../../core/navigation/places';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useRefreshWhenShown } from '../../../navigation/useRefreshOnReturn';
import { levelfills } from '../levelfills/levelfills';
import { BankIntro } from '../shared/BankIntro';
import { getLostConnectionText } from '../shared/brokenLink';
import { useAuthInvalidBank } from '../shared/useAuthInvalidBank';
import { useBankLinking } from '../shared/useBankLinking';
import { useHasLevelfill } from '../shared/useHasLevelfill';

const makeText = (bankName: string | undefined, hasLevelfill: boolean) => {
  const lost = getLostConnectionText(bankName);
  return hasLevelfill
    ? `${lost} and cannot execute your Levelfill until your bank account is re-linked.`
    : `${lost}. Please re-link your bank account via Plaid.`;
};

/** Renews the link of the Levelfill's bank while one is set up, otherwise of the bank with a broken link. */
export const BankReLink = ({ navigation }: ScreenProps<'BankReLink'>) => {
  const dispatch = useDispatch();
  const isInFlow = navigation.getParam('levelfill') === true;
  const flow = useSelector((state) => (isInFlow ? state.levelfills : undefined));
  const requestedId = navigation.getParam('sourceId');
  const broken = useAuthInvalidBank(requestedId);
  // Once renewed, the bank is no longer broken, but the page still shows it.
  const [bank, setBank] = useState(broken);
  if (!bank && broken) setBank(broken);
  useRefreshWhenShown(() => dispatch(admin.fetchBanks()), !bank && !flow?.bankAccount);
  const hasLevelfill = useHasLevelfill();
  const copy = flow?.levelfillsFlow?.screenCopy?.find((entry) => entry?.screenName === 'bankReLink');

  const { initiate, isLoading } = useBankLinking({
    accountId: flow?.accountId ?? bank?.accountId ?? '',
    sourceId: flow?.bankAccount?.sourceId ?? bank?.sourceId,
    isUpdateMode: true,
    alertOnError: true,
    onSuccess: (renewed) => {
      if (requestedId) navigation.goBack();
      else dispatch(flow?.levelfillsFlow ? levelfills.setLinkedBank(renewed) : gotoHomeTab());
    },
  });
  return (
    <PageContainer name="BankReLink">
      <Templates.Basic>
        <TemplateElements.Header />
        <TemplateElements.Body>
          <BankIntro
            title={copy?.title || 'Re-link Bank Account'}
            text={copy?.subtitle || makeText(flow?.bankAccount?.bankLabel ?? bank?.title, hasLevelfill)}
          />
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <Buttons.Primary text="Re-link Bank" active={!isLoading} loading={isLoading} onPress={initiate} />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};
