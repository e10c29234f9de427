import { useEffect, useEffectEvent } from 'react';

import { admin } from '../../../core/accounts/admin';
import { getTotalAccountValue, useGetCoreAccount } from '../../../core/accounts/coreAccounts';
import { ifDepositPermitted } from '../../../core/accounts/permittedStarts';
import type { AccountRecord } from '../../../core/accounts/records';
import { numberFormat } from '../../../core/format/numberFormat';
import { goto } from '../../../core/navigation/commands';
import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { openNewAccount } from '../../Onboarding/shared/openNewAccount';
import {
  describeRollover,
  openAccountNotes,
  type ExternalRetirementAccountType,
  getAccountOptions,
  isExternalRetirementAccountType,
  nameOfIra,
  newAccountNotes,
} from '../neededAccounts';
import { useTrackRolloverScreen } from '../pages/RolloverTopRow';
import { continueRollover } from './continueRollover';
import { OptionPanel } from './OptionPanel';
import { SelectorPage } from './SelectorPage';

const Label = ({ text }: { text: string }) => (
  <>
    <VelorText.SubtitleTwo color="text.secondary">{text}</VelorText.SubtitleTwo>
    <Spacer.V spacing={3} />
  </>
);

const ExistingAccounts = ({ accounts }: { accounts: AccountRecord[] }) => {
  const { getCoreAccount } = useGetCoreAccount();
  if (!accounts.length) return null;
  const describe = ({ accountId, accountType }: AccountRecord) => {
    const coreAccount = getCoreAccount(accountId);
    const total = coreAccount && getTotalAccountValue(coreAccount);
    const balance = typeof total === 'number' ? `Balance: ${numberFormat.formatAsDollars(total)}` : undefined;
    return [balance, openAccountNotes[accountType]].filter(Boolean).join('\n');
  };
  return (
    <>
      <Label text="Existing Velor Accounts" />
      {accounts.map((account) => (
        <OptionPanel key={account.accountId} title={account.accountLabel} description={describe(account)} />
      ))}
    </>
  );
};

const useOptions = (type: ExternalRetirementAccountType) => {
  const accounts = useSelector((state) => admin.getAccounts(state));
  const { required } = describeRollover(type);
  const options = getAccountOptions(required, accounts);
  const ready = options.accountsReadyForRollover.map(({ accountType }) => accountType).join(', ');
  const missingTypes = options.accountsToOpen.join(', ');
  useEffect(() => {
    generalLogger.log('RetirementRollover: Required Accounts: ', {
      requiredVelorRetirementAccountTypes: required.join(', '),
      accountsReadyForRollover: ready,
      accountsToOpen: missingTypes,
    });
  }, [required, ready, missingTypes]);
  return options;
};

/** Shows the accounts that receive the money. Missing ones are opened first; then the rollover continues by itself. */
const Confirmation = ({ type }: { type: ExternalRetirementAccountType }) => {
  const dispatch = useDispatch();
  useTrackRolloverScreen();
  const { accountsToOpen, accountsReadyForRollover: existing } = useOptions(type);
  const { titleToOpen, titleOfDestination } = describeRollover(type);
  const [missing] = accountsToOpen;
  const [receiver] = existing;
  if (missing) {
    return (
      <SelectorPage
        title={titleToOpen}
        text="This will only take a minute but should ensure no taxes or penalties are incurred."
        onContinue={() => void dispatch(openNewAccount(missing))}
      >
        <Label text="Velor Accounts Needed" />
        {accountsToOpen.map((needed) => (
          <OptionPanel key={needed} title={nameOfIra(needed)} description={newAccountNotes[needed]} />
        ))}
        <ExistingAccounts accounts={existing} />
      </SelectorPage>
    );
  }
  return (
    <SelectorPage
      title={titleOfDestination}
      text="This should ensure your rollover does not incur any taxes or penalties."
      onContinue={() =>
        receiver && void logFailure(dispatch(ifDepositPermitted(continueRollover(type, receiver), receiver.accountId)))
      }
    >
      <ExistingAccounts accounts={existing} />
    </SelectorPage>
  );
};

export const RolloverExpressAccountSelector = ({
  navigation,
}: ScreenProps<'FundingV3/IRA/RolloverExpressAccountSelector'>) => {
  const dispatch = useDispatch();
  const type = navigation.getParam('externalRetirementAccountType');
  const isKnown = isExternalRetirementAccountType(type);
  const openFirstQuestion = useEffectEvent(() =>
    dispatch(goto('FundingV3/IRA/RolloverExternalAccountSelector', {}, { replace: true })),
  );
  useEffect(() => {
    if (!isKnown) openFirstQuestion();
  }, [isKnown]);
  return isKnown ? <Confirmation type={type} /> : null;
};
