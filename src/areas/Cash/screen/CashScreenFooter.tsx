import { useState } from 'react';

import type { RouteParams } from '../../../core/navigation/routes';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { AccountSelectorDrawer } from '../../../design/widgets/account-selector/AccountSelector';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { FloatingFooter } from '../../../design/widgets/page/FloatingFooter';
import { useAddFunds } from '../../Funding/shared/useAddFunds';
import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';
import { useAccountChoices } from './AccountSelectorConnected';

type CashScreenFooterProps = { text: string; ctaOverride?: RouteParams['Strategy/CashV2']['ctaOverride'] };

/** Button that adds money to the cash, unless the caller has replaced its action. */
export const CashScreenFooter = ({ text, ctaOverride }: CashScreenFooterProps) => {
  const dispatch = useDispatch();
  const { onCTAPress } = useAddFunds(CASH_STRATEGY);
  const accountId = useSelector(generalAccountIdSelector);
  const [isChoosing, setIsChoosing] = useState(false);
  const press = () => {
    if (ctaOverride?.action) dispatch(ctaOverride.action);
    else if (accountId) onCTAPress();
    else setIsChoosing(true);
  };
  return (
    <>
      <FloatingFooter>
        <VDLButton variant="primary" text={ctaOverride?.label || text} onPress={press} />
      </FloatingFooter>
      <AccountSelectorDrawer options={useAccountChoices()} show={isChoosing} onDismiss={() => setIsChoosing(false)} />
    </>
  );
};
