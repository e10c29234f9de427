import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import { AnswerForm } from '../shared/AnswerForm';
import { PhoneNumberComponent } from './PhoneNumberComponent';
import { phoneVerification } from './phoneVerification';

const begin = () => ({ rawValue: '', valid: false });

export const VerifyPhone = () => {
  generalLogger.log('rendered signup Phone Number');
  const dispatch = useDispatch();
  const [phone, remember] = usePageMemory(begin);
  return (
    <AnswerForm
      title="Phone number"
      button={{
        text: 'Next',
        status: phone.valid ? 'active' : 'disabled',
        onPress: () => dispatch(phoneVerification.gotoVerifyPhoneCode(phone.rawValue)),
      }}
    >
      <PhoneNumberComponent phone={phone.rawValue} onChange={({ rawValue, valid }) => remember({ rawValue, valid })} />
    </AnswerForm>
  );
};
