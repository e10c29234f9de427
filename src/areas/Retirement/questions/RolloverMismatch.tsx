import { useEffect } from 'react';

import { admin } from '../../../core/accounts/admin';
import { getPrettyAccountType } from '../../../core/accounts/labels';
import type { AccountType } from '../../../core/accounts/records';
import { ROLLOVER_EMAIL } from '../../../core/links';
import { goto } from '../../../core/navigation/commands';
import { throwErrorSafe } from '../../../core/reporting/errors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import type { FundingIraState } from '../../Funding/shared/fundingState';
import { getRolloverIRAName } from '../../Funding/shared/fundingUtils';
import { useFundingAccount } from '../../Funding/shared/useFundingAccount';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';
import { openNewAccount } from '../../Onboarding/shared/openNewAccount';
import { getNeededType } from './mismatch';
import { Paragraphs } from './texts';

type ContentProps = {
  accountType: AccountType;
  accountLabel: string;
  ira: Required<Pick<FundingIraState, 'rolloverType' | 'retirementType'>>;
};

const describe = ({
  accountLabel,
  ira,
  name,
  canSwitch,
}: Omit<ContentProps, 'accountType'> & { name: string; canSwitch: boolean }) =>
  ira.rolloverType === 'mixed'
    ? [
        `You are trying to roll over mixed funds. To do this, you need to have both Traditional and Roth IRAs at Velor. So far, you only have a ${accountLabel}.`,
        `Please open a ${name} and go through the same account signup process you just did. You’ll then be able to continue with your rollover.`,
        `Questions? Contact us at ${ROLLOVER_EMAIL}.`,
      ]
    : [
        `You chose a ${getRolloverIRAName(ira)} as your rollover source.  This differs from the ${accountLabel} type you opened at Velor.`,
        canSwitch
          ? `To continue, please switch to your Velor ${name}, or choose a different rollover source.`
          : 'To continue, please open a Velor IRA of the same type as your rollover source, or choose a different rollover source.',
      ];

const RolloverMismatchContent = ({ accountType, accountLabel, ira }: ContentProps) => {
  const dispatch = useDispatch();
  const accounts = useSelector((state) => admin.selectActiveAccounts(state));
  const { rolloverType } = ira;
  const openTypes = accounts.map((account) => account.accountType);
  const needed = getNeededType({ rolloverType, accountType, openTypes });
  const name = getPrettyAccountType(needed);
  const canSwitch = openTypes.includes(needed);
  const solutions = {
    open: () => dispatch(openNewAccount(needed)),
    switch: () => dispatch(goto('FundingV3/AccountPicker')),
    choose: () => dispatch(goto('FundingV3/IRA/FundingType')),
  };
  return (
    <QuestionPage<keyof typeof solutions>
      question={
        rolloverType === 'mixed'
          ? `To roll over mixed funds, create a ${name}.`
          : 'This rollover type does not match your Velor IRA type.'
      }
      description={
        <>
          <Paragraphs>{describe({ accountLabel, ira, name, canSwitch })}</Paragraphs>
          <Spacer.V spacing={4} />
        </>
      }
      answers={[
        canSwitch
          ? { value: 'switch', props: { title: `Switch to ${name}` } }
          : { value: 'open', props: { title: `Open a ${name}` } },
        { value: 'choose', props: { title: 'Choose different funding source' } },
      ]}
      onAnswered={(solution) => void solutions[solution]()}
    />
  );
};

const DataMissing = () => {
  useEffect(() => throwErrorSafe(new Error('Funding flow data is missing in the context.')), []);
  return null;
};

/** Shown when the money and the receiving account are taxed differently. */
export const RolloverMismatch = () => {
  const { accountType, ira } = useFundingFlowContext().state;
  const { account } = useFundingAccount();
  const { rolloverType, retirementType } = ira ?? {};
  if (!account || !accountType || !rolloverType || !retirementType) return <DataMissing />;
  return (
    <RolloverMismatchContent
      accountType={accountType}
      accountLabel={account.accountLabel}
      ira={{ rolloverType, retirementType }}
    />
  );
};
