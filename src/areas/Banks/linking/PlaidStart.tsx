import { useEffect } from 'react';

import { ENABLE_OLD_MICRODEPOSITS_FLOW } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { plaidLinkLogger } from '../../../core/reporting/loggers';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { BankIntro } from '../shared/BankIntro';
import { useBankLinking } from '../shared/useBankLinking';
import { plaidLink } from './plaidLink';

const SECURITY = 'We use bank-level security and encryption to keep your details safe.';

/** Where people link a bank, before they go on with what they need it for. */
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
  const footer = (
    <VelorPadded flex={0} horizontalOnly>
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
      <Spacer.V spacing={5} />
    </VelorPadded>
  );
  return <SimplePage title="" Body={<BankIntro {...intro} />} Footer={footer} />;
};
