import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useAddress } from '../../../core/validation/useAddress';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { OnboardAppBar } from '../shared/OnboardAppBar';
import { addressFlow } from './address';
import { useAddressErrors } from './AddressConfirm';

/** Offers the service's spelling of the address. */
export const AddressReConfirm = () => {
  const dispatch = useDispatch();
  const offered = useSelector((state) => addressFlow.getAddress(state));
  const isNew = useSelector((state) => addressFlow.getMode(state) === 'create');
  const { errors } = useAddress(offered);
  const { status, show } = useAddressErrors(errors);
  const { line1, line2, city, state, zipCode } = offered;
  return (
    <SimplePage
      AppBar={
        <OnboardAppBar.MultiRowBack
          title="Re-confirm address"
          subtitle="We found a valid address that closely matches your search. Please confirm to continue."
        />
      }
      Body={
        <FullStoryView exclude>
          <List>
            <ListItem.Text
              overline="VERIFIED"
              title={[line1, line2].filter(Boolean).join(' ')}
              subtitle={`${city}, ${state} ${zipCode}`}
            />
          </List>
        </FullStoryView>
      }
      button={{
        text: isNew ? 'Confirm' : 'Save',
        status,
        onPress: () => (errors.length ? show() : void dispatch(addressFlow.resubmit(offered))),
      }}
    />
  );
};
