import { useState } from 'react';

import { formatDateYearFirst } from '../../../core/format/dateOfBirth';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { validateBirthday } from '../../../core/validation/birthday';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { Label } from '../../../design/widgets/inputs/older/VelorInput';
import { useBlurredFields } from '../../../design/widgets/inputs/useBlurredFields';
import { usePageMemory } from '../../../navigation/pageMemory';
import { autofill } from '../../../platform/autofill';
import { AnswerForm } from '../shared/AnswerForm';
import { SecurityNotes } from '../shared/notes';
import { findBirthdayProblem } from './birthdayProblem';
import { LockedPhone } from './LockedPhone';
import { openAccount } from './openAccount';

const begin = () => ({ birthday: '' });

export const IdentityDetails = () => {
  const dispatch = useDispatch();
  const phone = useSelector((state) => openAccount.getPhone(state));
  // Never remembered: the number is typed again after an unlock.
  const [ssn, setSSN] = useState({ rawValue: '', formatted: '', valid: false, error: '' });
  const [{ birthday }, remember] = usePageMemory(begin);
  const { wasBlurred, markBlurred } = useBlurredFields<'ssn' | 'birthday'>();
  const problem =
    birthday && findBirthdayProblem(validateBirthday(birthday), 'Please enter a valid date in MM/DD/YYYY format');
  const showsProblem = wasBlurred('birthday') || birthday.length === 8;
  const isReady = ssn.valid && birthday !== '' && !problem && phone !== '';
  return (
    <AnswerForm
      title="Verify your identity"
      errors={[wasBlurred('ssn') && ssn.rawValue ? ssn.error : '', (showsProblem && problem) || ''].filter(Boolean)}
      button={{
        text: 'Next',
        status: isReady ? 'active' : 'disabled',
        onPress: () => dispatch(openAccount.setIdentityDetails(ssn.formatted, formatDateYearFirst(birthday), phone)),
      }}
    >
      <>
        <Label label="Social Security Number" />
        <VelorInput_DEPRECATED.MaskedSSN
          value={ssn.rawValue}
          inputProps={{ accessibilityLabel: 'Social Security Number' }}
          onChange={setSSN}
          onLeave={() => markBlurred('ssn')}
        />
      </>
      <>
        <Label label="Birthday" />
        <VelorInput_DEPRECATED.MaskedDOB
          value={birthday}
          inputProps={{ accessibilityLabel: 'Birthday', ...autofill.birthday }}
          onChange={({ rawValue }) => remember({ birthday: rawValue })}
          onLeave={() => markBlurred('birthday')}
        />
      </>
      <LockedPhone phone={phone} />
      <SecurityNotes />
    </AnswerForm>
  );
};
