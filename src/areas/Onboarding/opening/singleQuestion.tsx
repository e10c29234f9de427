import type { ReactNode } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import type { StoreAction } from '../../../core/store/types';
import { VelorQuestion } from '../../../design/widgets/simple-page/QuestionPage';
import { OnboardAppBar } from '../shared/OnboardAppBar';
import { type Option, toAnswers } from './options';

type SingleQuestion<Value> = {
  title: string;
  options: Option<Value>[];
  answer: (value: Value) => StoreAction;
  notes?: ReactNode;
};

/** Page that changes a single answer, opened from the summary. */
export const singleQuestion = <Value,>({ title, options, answer, notes }: SingleQuestion<Value>) =>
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
