import { useState } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import { QuestionPage } from '../../Onboarding/shared/QuestionPage';
import { REASONS } from './Choices';
import { withdrawal } from './withdrawal';

/** In an order of its own for each visit, so that none is chosen for its place. "Other" is always the last. */
export const shuffleReasons = (random = Math.random) => {
  const ids = Object.keys(REASONS).filter((id) => id !== 'other');
  for (let last = ids.length - 1; last > 0; last--) {
    const other = Math.floor(random() * (last + 1));
    [ids[last], ids[other]] = [ids[other]!, ids[last]!];
  }
  return [...ids, 'other'];
};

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
