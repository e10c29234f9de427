import { useEffect } from 'react';

import { MAX_ROLLOVER_TRANSFER } from '../../../core/accounts/constants';
import { numberFormat } from '../../../core/format/numberFormat';
import { throwErrorSafe } from '../../../core/reporting/errors';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import { ErrorBoundaryFallback } from '../../Funding/shared/ErrorBoundaryFallback';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';
import { Paragraphs } from './texts';
import { useAnswer } from './useAnswer';

// The questions about a rollover that the flow asks itself. An answer leads on at once.

const answer = <Value,>(value: Value, title: string, subtitle?: string) => ({ value, props: { title, subtitle } });

export const RolloverRetirementType = () => (
  <QuestionPage
    question="What type of account are you rolling over?"
    answers={[answer('ira' as const, 'IRA'), answer('401k' as const, '401(k) or 403(b)')]}
    onAnswered={useAnswer('retirementType')}
  />
);

const RetirementTypeMissing = () => {
  useEffect(() => throwErrorSafe(new Error('Retirement type for the IRA investemnet was not selected')), []);
  return <ErrorBoundaryFallback />;
};

export const RolloverType = () => {
  const { retirementType } = useFundingFlowContext().state.ira ?? {};
  const onAnswered = useAnswer('rolloverType');
  if (retirementType === 'ira') {
    return (
      <QuestionPage
        question="What type of IRA are you rolling over?"
        answers={[answer('ira_traditional' as const, 'Traditional'), answer('ira_roth' as const, 'Roth')]}
        onAnswered={onAnswered}
      />
    );
  }
  if (retirementType !== '401k') return <RetirementTypeMissing />;
  return (
    <QuestionPage
      question="What type of funds does your 401(k) or 403(b) contain?"
      description={
        'Not sure? Check your latest account statement or ask your 401(k) or 403(b) provider. If you see both Traditional and Roth contributions, your plan contains "mixed" funds.'
      }
      answers={[
        answer('ira_traditional' as const, 'Traditional funds only (most common)'),
        answer('ira_roth' as const, 'Roth funds only'),
        answer('mixed' as const, 'Mixed (least common)'),
      ]}
      onAnswered={onAnswered}
    />
  );
};

export const RolloverEmployment = () => (
  <QuestionPage
    question="Are you still employed by the company?"
    description="Employer-sponsored plans typically cannot be rolled over if you are still employed by them and able to make contributions to the plans."
    answers={[answer(true, 'Yes'), answer(false, 'No')]}
    onAnswered={useAnswer('employed')}
  />
);

const IndirectRules = () => (
  <>
    <Drawer.Header title="Indirect Rollover Rules" />
    <Paragraphs>
      {[
        'Your plan provider may be required to withhold some of your withdraw funds for taxes (often 20%).',
        'To avoid tax penalties, you are required to redeposit 100% of the withdrawn funds - including the amount withheld for taxes - into your Velor IRA within 60 days.',
        "That means you'll need to come up with 20% (or whatever the withheld amount was) out of pocket to make up the difference.",
      ]}
    </Paragraphs>
  </>
);

export const RolloverExecutionType = () => (
  <QuestionPage
    question="How would you like to execute your rollover?"
    answers={[
      answer(
        'direct' as const,
        'Direct Rollover (recommended)',
        'Roll over an outside IRA, 401(k), or 403(b) directly to Velor without involving your bank. Our Velor Concierge will help.',
      ),
      answer(
        'indirect' as const,
        'Indirect Rollover',
        'Withdraw from your outside IRA, 401(k), or 403(b) into your bank account, then redeposit all of the funds into your Velor IRA within 60 days.',
      ),
    ]}
    onAnswered={useAnswer('executionType')}
    footerInfo={{ text: 'Important Note about Indirect Rollovers', Info: <IndirectRules /> }}
  />
);

const dailyLimit = numberFormat.formatAsDollars(MAX_ROLLOVER_TRANSFER, 0);

export const RolloverIndirect = () => (
  <QuestionPage
    question="How would you like to deposit your rollover funds?"
    description={
      <>
        <Paragraphs>
          {[
            "If you've already withdrawn your rollover funds to your bank, you may now proceed to transfer those funds to Velor.",
            'Be sure to use the bank that contains your rollover funds in order to avoid tax implications or penalties.',
            'You are limited to only one indirect rollover process per 12 month period.',
          ]}
        </Paragraphs>
        <Spacer.V spacing={4} />
      </>
    }
    answers={[
      answer(
        'ach' as const,
        'ACH Transfer',
        `Only permitted for indirect rollovers up to ${dailyLimit} (our daily limit for ACH transfers).`,
      ),
      answer(
        'wire' as const,
        'Wire Transfer',
        'There is no daily maximum and no Velor fee for wire transfers. Note that your bank may charge you a fee for wire transfers.',
      ),
    ]}
    onAnswered={useAnswer('indirectMethod')}
  />
);
