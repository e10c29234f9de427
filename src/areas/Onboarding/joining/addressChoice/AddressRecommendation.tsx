import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { useSelector } from '../../../../core/store/hooks';
import type { AddressFields } from '../../../../core/validation/useAddress';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { useJsonForm } from '../../../../sdui/form/FormContext';
import { AddressCard } from '../../shared/AddressCard';
import { ADDRESS_REF, RECOMMENDED_REF } from './useGoToNextStep';

/** Offers the typed address and the service's spelling. */
export const AddressRecommendation = () => {
  const { getFormValue, setFormValue } = useJsonForm();
  const typed = useSelector((state) => state.onboardV2.chapter?.typedAddress);
  const chosen = getFormValue(ADDRESS_REF);
  const recommended = getFormValue(RECOMMENDED_REF) as AddressFields | undefined;
  if (!typed || !recommended) return null;

  const card = (title: string, address: AddressFields) => (
    <AddressCard
      title={title}
      address={address}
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
