import { useState } from 'react';

import { formatDateYearFirst } from '../../../core/format/dateOfBirth';
import { useDispatch } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { validateBirthday } from '../../../core/validation/birthday';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { usePageMemory } from '../../../navigation/pageMemory';
import { autofill } from '../../../platform/autofill';
import { AnswerForm } from '../shared/AnswerForm';
import { IdentityNote } from '../shared/notes';
import { findBirthdayProblem } from './birthdayProblem';
import { toTypedDate } from './dates';
import { openAccount } from './openAccount';

const begin = ({ openAccount: { birthday } }: StoreState) => ({ birthday: toTypedDate(birthday) });

export const DOB = () => {
  const dispatch = useDispatch();
  const [{ birthday }, remember] = usePageMemory(begin);
  const [wasBlurred, setWasBlurred] = useState(false);
  const isComplete = birthday.length === 8;
  const showsError = isComplete || (wasBlurred && birthday !== '');
  const problem = findBirthdayProblem(validateBirthday(birthday), 'Please enter a valid date in MM/DD/YYYY format.');
  const submit = () => {
    if (isComplete && !problem) dispatch(openAccount.setBirthday(formatDateYearFirst(birthday)));
  };
  return (
    <AnswerForm
      title="Your birthday"
      errors={showsError && problem ? [problem] : []}
      button={{ text: 'Next', status: isComplete && !problem ? 'active' : 'disabled', onPress: submit }}
    >
      <VelorInput_DEPRECATED.MaskedDOB
        autoFocus
        value={birthday}
        inputProps={{ accessibilityLabel: 'Birthday', ...autofill.birthday, onSubmitEditing: submit }}
        onChange={({ rawValue }) => remember({ birthday: rawValue })}
        onLeave={() => setWasBlurred(true)}
      />
      <IdentityNote />
    </AnswerForm>
  );
};
