import { useState } from 'react';

import { formatDateYearFirst } from '../../../core/format/dateOfBirth';
import { useDispatch } from '../../../core/store/hooks';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { usePageMemory } from '../../../navigation/pageMemory';
import { AnswerForm } from '../shared/AnswerForm';
import { checkExpiry } from './dates';
import { openAccount } from './openAccount';

const begin = () => ({ expiry: '' });

export const VisaExpiry = () => {
  const dispatch = useDispatch();
  const [{ expiry }, remember] = usePageMemory(begin);
  const [wasBlurred, setWasBlurred] = useState(false);
  const { isComplete, isValid, isLater } = checkExpiry(expiry);
  const showsError = isComplete || (wasBlurred && expiry !== '');
  const errors = [
    isComplete && !isLater && 'Your visa cannot be expired.',
    !isValid && 'Please enter a valid date in MM/DD/YYYY format',
  ].filter((error) => error !== false);
  return (
    <AnswerForm
      title="Visa Expiration"
      errors={showsError ? errors : []}
      button={{
        text: 'Next',
        status: isComplete && isValid && isLater ? 'active' : 'disabled',
        onPress: () => dispatch(openAccount.setVisaExpiry(formatDateYearFirst(expiry))),
      }}
    >
      <VelorInput_DEPRECATED.MaskedDOB
        autoFocus
        value={expiry}
        inputProps={{ accessibilityLabel: 'Visa Expiration' }}
        onChange={({ rawValue }) => remember({ expiry: rawValue })}
        onLeave={() => setWasBlurred(true)}
      />
    </AnswerForm>
  );
};
