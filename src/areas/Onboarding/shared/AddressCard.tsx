import type { AddressFields } from '../../../core/validation/useAddress';
import { VelorText } from '../../../design/foundations/text/Text';
import { SelectV2 } from '../../../design/widgets/select/SelectV2';

const Lines = ({ address: { line1, line2, city, state, zipCode } }: { address: AddressFields }) => (
  <>
    <VelorText.BodyOne color="text.secondary">{line2 ? `${line1}, ${line2}` : line1}</VelorText.BodyOne>
    <VelorText.BodyOne color="text.secondary">{`${city}, ${state} ${zipCode}`}</VelorText.BodyOne>
  </>
);

interface AddressCardProps {
  title: string;
  address: AddressFields;
  selected: boolean;
  onPress: () => void;
}

/** Selectable card for one spelling of an address. */
export const AddressCard = ({ title, address, ...card }: AddressCardProps) => (
  <SelectV2
    {...card}
    Title={<VelorText.SubtitleOne color="text.primary">{title}</VelorText.SubtitleOne>}
    Subtitle={<Lines address={address} />}
  />
);
