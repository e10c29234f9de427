import { useEffect, useState } from 'react';

import { trackEvent } from '../../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import type { StoreAction } from '../../../../core/store/types';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import {
  fetchRecurringTransfers,
  gotoAutomaticDeposit,
  gotoAutomaticDeposits,
} from '../../../Banks/shared/automaticDeposits';
import { areRecurringKnown } from '../../../Banks/shared/automaticDepositsState';
import { newRecurring } from '../newRecurring';
import { openFundingFlow } from '../startFundingFlow';
import { NumberPill } from './NumberPill';
import { isSameRecurring, type RecurringOfAccount, selectRecurringByAccount } from './selectRecurringByAccount';

const createRecurringTransfer = (accountId?: string): StoreAction =>
  openFundingFlow('default-funding-flow', { accountId, ...newRecurring });

const openOrCreate = ({ first, accountId }: RecurringOfAccount): StoreAction =>
  first ? gotoAutomaticDeposit(first) : createRecurringTransfer(accountId);

/** Opens the existing recurring transfers, or a new one for an account without any. */
export const RecurringTransfersOption = ({ onAfterPress }: { onAfterPress?: () => void }) => {
  const dispatch = useDispatch();
  const accounts = useSelector(selectRecurringByAccount, isSameRecurring);
  const [showAccounts, setShowAccounts] = useState(false);
  const count = accounts.reduce((sum, account) => sum + account.count, 0);
  const areKnown = useSelector(areRecurringKnown);
  useEffect(() => {
    if (!areKnown) void logFailure(dispatch(fetchRecurringTransfers()));
  }, [areKnown, dispatch]);

  const press = () => {
    void dispatch(trackEvent('transfer-funds-recurring-option--tap'));
    if (count && accounts.some(({ first }) => !first)) {
      setShowAccounts(true);
      return;
    }
    const [only, ...others] = accounts;
    const open = only && !others.length ? openOrCreate(only) : gotoAutomaticDeposits();
    // Until the transfers are loaded, open their list, which also shows a failed request.
    const begin = areKnown ? createRecurringTransfer() : gotoAutomaticDeposits();
    dispatch(count ? open : begin);
    onAfterPress?.();
  };

  const choose = (account: RecurringOfAccount) => {
    dispatch(openOrCreate(account));
    setShowAccounts(false);
    onAfterPress?.();
  };

  return (
    <>
      <ListItem.Text
        left={<VelorIcon.Recurring width={24} height={24} colorSetting="text.primary" />}
        title="Recurring Transfer"
        subtitle="Automatically invest on a set interval"
        right={count > 0 && <NumberPill number={count} />}
        onPress={press}
      />
      <Drawer.Short show={showAccounts} onDismiss={() => setShowAccounts(false)} label="Accounts">
        <VelorText.Button color="text.primary">Accounts</VelorText.Button>
        <Spacer.V spacing={4} />
        <List>
          {accounts.map((account) => (
            <ListItem.Text
              key={account.accountId}
              title={account.accountLabel}
              subtitle={`${account.first ? 'View' : 'Create'} Recurring Transfer`}
              right={account.first && <NumberPill number={account.all} />}
              onPress={() => choose(account)}
            />
          ))}
        </List>
        <Spacer.V spacing={4} />
        <VelorText.Caption centered>We currently allow one recurring transfer per account.</VelorText.Caption>
      </Drawer.Short>
    </>
  );
};
