import { useState } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import { QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import { shuffle } from '../../../utils/shuffle';
import { REASONS } from './Choices';
import { withdrawal } from './withdrawal';

/** Shuffled for each visit, with "Other" always last. */
const shuffleReasons = () => [...shuffle(Object.keys(REASONS).filter((id) => id !== 'other')), 'other'];

export const Reason = () => {
  const dispatch = useDispatch();
  const [ids] = useState(() => shuffleReasons());
  return (
    <QuestionPage
      listItemType="Text"
      question="We’d like to support you better - is there a reason for your withdrawal?"
      answers={ids.map((id) => ({ value: id, props: { title: REASONS[id]! } }))}
      onAnswered={(id) => dispatch(withdrawal.setReason(id))}
    />
  );
};
