import { useState } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { AnswerForm } from '../shared/AnswerForm';
import { Note } from '../shared/notes';
import { phoneVerification } from './phoneVerification';

export const VerifyPhone = () => {
  generalLogger.log('rendered signup Phone Number');
  const dispatch = useDispatch();
  const [phone, setPhone] = useState({ rawValue: '', valid: false });
  return (
    <AnswerForm
      title="Phone number"
      button={{
        text: 'Next',
        status: phone.valid ? 'active' : 'disabled',
        onPress: () => dispatch(phoneVerification.gotoVerifyPhoneCode(phone.rawValue)),
      }}
    >
      <VelorInput_DEPRECATED.MaskedPhoneNumber
        autoFocus
        value={phone.rawValue}
        inputProps={{ accessibilityLabel: 'Phone number' }}
        onChange={setPhone}
      />
      <Note icon="Phone">
        We use your phone number for a backup means of contact and will not contact you for solicitation.
      </Note>
    </AnswerForm>
  );
};
