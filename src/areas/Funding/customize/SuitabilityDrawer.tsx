import { admin } from '../../../core/accounts/admin';
import { trackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';

/** Opens the financial profile, or the settings if the investor has none. */
const editProfile = (): Thunk<unknown> => (dispatch, getState) => {
  void dispatch(trackEvent('clicked-edit-profile-from-suitability-notice'));
  const profile = admin.getProfiles(getState()).find(({ type }) => type === 'financial');
  return dispatch(profile ? admin.setCurrentProfile(profile, true) : goto('AccountAdmin'));
};

type SuitabilityDrawerProps = { show: boolean; onDismiss: () => void };

/** Explains why a strategy doesn't suit the investor. */
export const SuitabilityDrawer = ({ show, onDismiss }: SuitabilityDrawerProps) => {
  const dispatch = useDispatch();
  return (
    <Drawer show={show} onDismiss={onDismiss} title="Why can't I invest in certain strategies?">
      <Spacer.V spacing={4} />
      <VelorText.BodyOne color="text.secondary">
        Certain strategies may have withdrawal restrictions and are only suitable for investors who are willing and able
        to forgo temporary liquidity. Based on your current Investor Profile, these strategies are currently unsuitable
        for you. You can review and update your Investor Profile below.
      </VelorText.BodyOne>
      <Spacer.V spacing={6} />
      <VDLButton variant="primary" text="Edit Investor Profile" onPress={() => dispatch(editProfile())} />
      <Spacer.V spacing={2} />
      <VDLButton variant="tertiary" text="Close" onPress={onDismiss} />
    </Drawer>
  );
};
