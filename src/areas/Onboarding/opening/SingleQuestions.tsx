import type { ReactNode } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import type { StoreAction } from '../../../core/store/types';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { AccessNote, LockNote, TaxNote } from '../shared/notes';
import { OnboardAppBar } from '../shared/OnboardAppBar';
import { VelorQuestion } from '../shared/QuestionPage';
import { openAccount } from './openAccount';
import {
  citizenshipStatuses,
  employmentStatuses,
  goalRetirementAges,
  type Option,
  toAnswers,
  visaTypes,
} from './options';

// The questions that are asked again for themselves, from the page that shows all answers.

type SingleQuestion<Value> = {
  title: string;
  options: Option<Value>[];
  answer: (value: Value) => StoreAction;
  notes?: ReactNode;
};

const singleQuestion = <Value,>({ title, options, answer, notes }: SingleQuestion<Value>) =>
  function Question() {
    const dispatch = useDispatch();
    return (
      <VelorQuestion.Text
        question={title}
        AppBar={<OnboardAppBar.MultiRowBack title={title} />}
        answers={toAnswers(options)}
        onAnswered={(value) => dispatch(answer(value))}
      >
        {notes}
      </VelorQuestion.Text>
    );
  };

export const CitizenshipQuestion = singleQuestion({
  title: 'I live in the US as:',
  options: citizenshipStatuses,
  answer: (status) => openAccount.setCitizenship(status),
  notes: <TaxNote />,
});

export const VisaType = singleQuestion({
  title: 'Visa Type',
  options: visaTypes,
  answer: (type) => openAccount.setVisaType(type),
});

export const EmploymentStatusQuestion = singleQuestion({
  title: 'Employment Status',
  options: employmentStatuses,
  answer: (status) => openAccount.setEmploymentStatus(status),
  notes: (
    <>
      <TaxNote />
      <Spacer.V spacing={3} />
      <AccessNote />
    </>
  ),
});

export const GoalRetirementAge = singleQuestion({
  title: 'My Goal Retirement Age is:',
  options: goalRetirementAges,
  answer: (age) => openAccount.setGoalRetirementAge(age),
  notes: (
    <LockNote color="icon.secondary">
      We ask you this question, because it helps us customize your Velor Portfolio to dynamically change over time to
      support your retirement goals.
    </LockNote>
  ),
});
