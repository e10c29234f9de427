import { LockNote } from '../shared/notes';
import { openAccount } from './openAccount';
import { goalRetirementAges, labelOf } from './options';
import { singleQuestion } from './singleQuestion';

export const getAnswer = (age: unknown) => labelOf(goalRetirementAges, age);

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
