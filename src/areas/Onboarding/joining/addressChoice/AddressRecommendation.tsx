import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { useSelector } from '../../../../core/store/hooks';
import type { AddressFields } from '../../../../core/validation/useAddress';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { SelectV2 } from '../../../../design/widgets/select/SelectV2';
import { useJsonForm } from '../../../../sdui/form/FormContext';
import { ADDRESS_REF, RECOMMENDED_REF } from './useGoToNextStep';

const Lines = ({ address: { line1, line2, city, state, zipCode } }: { address: AddressFields }) => (
  <>
    <VelorText.BodyOne color="text.secondary">{line2 ? `${line1}, ${line2}` : line1}</VelorText.BodyOne>
    <VelorText.BodyOne color="text.secondary">{`${city}, ${state} ${zipCode}`}</VelorText.BodyOne>
  </>
);

/** The address as it was typed, and as the service would write it. */
export const AddressRecommendation = () => {
  const { getFormValue, setFormValue } = useJsonForm();
  const typed = useSelector((state) => state.onboardV2.chapter?.typedAddress);
  const chosen = getFormValue(ADDRESS_REF);
  const recommended = getFormValue(RECOMMENDED_REF) as AddressFields | undefined;
  if (!typed || !recommended) return null;

  const card = (title: string, address: AddressFields) => (
    <SelectV2
      Title={<VelorText.SubtitleOne color="text.primary">{title}</VelorText.SubtitleOne>}
      Subtitle={<Lines address={address} />}
      selected={chosen === address}
      onPress={() => setFormValue({ fieldRef: ADDRESS_REF, value: address })}
    />
  );
  return (
    <FullStoryView exclude>
      {card('You Entered', typed)}
      <Spacer.V spacing={5} />
      {card('Recommended', recommended)}
    </FullStoryView>
  );
};
