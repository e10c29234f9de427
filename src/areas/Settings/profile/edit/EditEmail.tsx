import { useDispatch } from '../../../../core/store/hooks';
import { TextInputV2_DEPRECATED } from '../../../../design/widgets/inputs/older/TextInput';
import { usePageMemory } from '../../../../navigation/pageMemory';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import { useSending } from '../../../../navigation/useSending';
import { showAlert } from '../../../../platform/alert';
import { EditPage } from './EditPage';
import { EmailConfirmed } from './EmailConfirmed';
import { explain, upsertPersonalInfo, useRefreshProfile } from './useSavePersonalInfo';

type EmailScreen = ScreenProps<'Admin/Edit/Email'>;

const begin = () => ({ typed: '' });

const EmailForm = ({ navigation }: EmailScreen) => {
  const [{ typed }, remember] = usePageMemory(begin);
  const dispatch = useDispatch();
  const refreshProfile = useRefreshProfile();
  const { isSending, problem, send } = useSending();
  const email = typed.trim();

  const change = async () => {
    await dispatch(upsertPersonalInfo({ email }));
    showAlert('Email updated successfully.', 'To continue using your account, please confirm your email address.');
    navigation.setParams({ changedTo: email });
    await refreshProfile();
  };
  return (
    <EditPage
      name="PersonalProfileEmail"
      title="Update your email address"
      subtitle="This email will be linked to your account."
      hasHelp
      canSubmit={email !== ''}
      isSending={isSending}
      problem={problem}
      submit={() => void send(change, explain)}
    >
      <TextInputV2_DEPRECATED
        label="Email Address"
        placeholder="Enter email address"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        value={typed}
        onChangeText={(text) => remember({ typed: text })}
      />
    </EditPage>
  );
};

/** The new email is kept in the route's params, so that it survives the lock. */
export const EditEmail = ({ navigation }: EmailScreen) => {
  const changedTo = navigation.getParam('changedTo');
  return changedTo ? <EmailConfirmed email={changedTo} /> : <EmailForm navigation={navigation} />;
};
