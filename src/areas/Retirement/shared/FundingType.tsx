import { type Answer, QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import { AccountMissing } from '../../Funding/shared/AccountMissing';
import { useAnswerFundingType } from '../../Funding/shared/useAnswerFundingType';
import { useFundingAccount } from '../../Funding/shared/useFundingAccount';
import { useIndividualFundingStrategyKey } from '../../Funding/shared/useIndividualFundingStrategyKey';
import { useCashStrategyName } from '../../Strategy/shared/cashName';

type Type = Parameters<ReturnType<typeof useAnswerFundingType>>[0];

/** Asks how to fund an IRA. The questions about a rollover are part of the flow. */
export const FundingType = () => {
  const { account } = useFundingAccount();
  const { individualFundingStrategyKey } = useIndividualFundingStrategyKey();
  const cashName = useCashStrategyName({ accountId: account?.accountId });
  const answer = useAnswerFundingType();
  if (!account) return <AccountMissing />;

  const answers: Answer<Type>[] = [
    {
      value: 'rollover',
      props: {
        title: 'Rollover Contribution',
        subtitle: 'This involves rolling over an outside IRA, 401(k), or 403(b) to your Velor IRA.',
      },
    },
    {
      value: 'new',
      props: {
        title: 'Regular Contribution',
        subtitle:
          "This involves making an annual contribution, subject to IRS limits. Choose this option if you're not rolling over an outside IRA, 401(k), or 403(b).",
      },
    },
  ];
  if (account.cash > 0 && individualFundingStrategyKey !== 'cash') {
    answers.push({
      value: 'cash',
      props: {
        title: `Invest From Velor ${cashName}`,
        subtitle:
          'Invest cash that has already been contributed to your retirement account through a regular contribution or rollover. This investment is not a contribution for tax purposes and will not affect your contribution limits.',
      },
    });
  }
  return (
    <QuestionPage
      question={`How would you like to fund your ${account.accountLabel}?`}
      answers={answers}
      onAnswered={answer}
    />
  );
};
