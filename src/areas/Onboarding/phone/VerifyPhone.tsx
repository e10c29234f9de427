import { useState } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { AnswerForm } from '../shared/AnswerForm';
import { PhoneNumberComponent } from './PhoneNumberComponent';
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
      <PhoneNumberComponent phone={phone.rawValue} onChange={setPhone} />
    </AnswerForm>
  );
};
