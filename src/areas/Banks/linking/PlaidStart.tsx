import { useEffect } from 'react';

import { ENABLE_OLD_MICRODEPOSITS_FLOW } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { plaidLinkLogger } from '../../../core/reporting/loggers';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { BankIntro } from '../shared/BankIntro';
import { useBankLinking } from '../shared/useBankLinking';
import { plaidLink } from './plaidLink';

const SECURITY = 'We use bank-level security and encryption to keep your details safe.';

/** Page that links a bank, then continues with the task that needs it. */
export const PlaidStart = () => {
  const dispatch = useDispatch();
  const canTypeNumbers = useFeatureFlag(ENABLE_OLD_MICRODEPOSITS_FLOW, false);
  const accountId = useSelector((state) => plaidLink.getSelectedAccountId(state) ?? '');
  useEffect(() => {
    if (!accountId) plaidLinkLogger.warn('No selected accountId in PlaidStart');
  }, [accountId]);
  const { initiate, isLoading } = useBankLinking({
    accountId,
    alertOnError: true,
    onSuccess: () => dispatch(plaidLink.next()),
  });

  const intro = canTypeNumbers
    ? { title: 'How would you like to link your bank?', text: SECURITY }
    : { title: 'Link Bank Account', text: `Connect a bank account to make an investment. ${SECURITY}` };
  return (
    <PageContainer name="BankingPlaidStart">
      <Templates.Basic>
        <TemplateElements.Header />
        <TemplateElements.Body>
          <BankIntro {...intro} />
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <VDLButton
            variant="primary"
            text={canTypeNumbers ? 'Link Instantly' : 'Link Bank'}
            loading={isLoading}
            onPress={initiate}
          />
          {canTypeNumbers && (
            <>
              <Spacer.V spacing={3} />
              <Buttons.Alternate text="Connect Manually" onPress={() => dispatch(plaidLink.gotoMicroLink())} />
            </>
          )}
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};
