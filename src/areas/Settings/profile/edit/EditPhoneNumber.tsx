import { isValidPhoneNumber } from '../../../../core/validation/validators';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { usePageMemory } from '../../../../navigation/pageMemory';
import { PhoneDisclaimer } from '../../../Onboarding/shared/PhoneDisclaimer';
import { PhoneNumberInput } from '../../../Onboarding/shared/PhoneNumberInput';
import { EditPage } from './EditPage';
import { useSavePersonalInfo } from './useSavePersonalInfo';

const begin = () => ({ phone: '' });

export const EditPhoneNumber = () => {
  const [{ phone }, remember] = usePageMemory(begin);
  const { save, ...sending } = useSavePersonalInfo('Phone number updated successfully.');
  return (
    <EditPage
      {...sending}
      name="PersonalProfilePhone"
      title="Update your phone number"
      subtitle="We’ll text you a security code to verify your identity. Message and data rates may apply."
      canSubmit={isValidPhoneNumber(phone)}
      submit={() => void save(() => ({ phone }))}
      Note={
        <>
          <Spacer.V spacing={4} />
          <PhoneDisclaimer />
        </>
      }
    >
      <PhoneNumberInput label="Phone Number" typedBefore={phone} onChange={(typed) => remember({ phone: typed })} />
    </EditPage>
  );
};
