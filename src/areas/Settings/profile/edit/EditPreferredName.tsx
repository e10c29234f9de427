import type { StoreState } from '../../../../core/store/types';
import { getUserSelector } from '../../../../core/user/selectors';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { TextInputV2_DEPRECATED } from '../../../../design/widgets/inputs/older/TextInput';
import { usePageMemory } from '../../../../navigation/pageMemory';
import { EditPage } from './EditPage';
import { useSavePersonalInfo } from './useSavePersonalInfo';

const begin = (state: StoreState) => {
  const user = getUserSelector(state);
  return { typed: user?.preferredName || user?.firstName || '' };
};

export const EditPreferredName = () => {
  const [{ typed }, remember] = usePageMemory(begin);
  const { save, ...sending } = useSavePersonalInfo('Preferred name updated successfully.');
  const preferredName = typed.trim();
  return (
    <EditPage
      {...sending}
      name="PersonalProfilePreferredName"
      title="Update your preferred name"
      subtitle="This will only change the display name used throughout the platform."
      hasHelp
      canSubmit={preferredName !== ''}
      submit={() => void save(() => ({ nameInfo: { preferredName } }))}
    >
      <TextInputV2_DEPRECATED
        label="Preferred Name"
        autoCapitalize="words"
        autoComplete="nickname"
        value={typed}
        onChangeText={(text) => remember({ typed: text })}
      />
      <Spacer.V spacing={2} />
      <VelorText.Caption>
        If you wish to update the legal name associated with your account, please reach out to support.
      </VelorText.Caption>
    </EditPage>
  );
};
