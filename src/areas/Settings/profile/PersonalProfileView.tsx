import type { ProfileRecord } from '../../../core/accounts/records';
import { useTrackEvent } from '../../../core/analytics/facade';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { mask } from '../../../core/format/mask';
import { formatPhoneNumber } from '../../../core/format/phoneNumber';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { useUser } from '../../../core/user/selectors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { List } from '../../../design/widgets/list/List';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';
import { useOnReturn } from '../../../navigation/hooks';
import { usePermitted } from '../../Onboarding/shared/identity/usePermitted';
import { fetchFreshProfiles, fetchFreshUser } from '../shared/fetchSaved';
import { addressOf, addressText } from './address';
import { RowItem } from './RowItem';

const PHONE_PATTERN = '([000]) [000]-[0000]';

/** Personal data of the user, with links to edit it. */
export const PersonalProfileView = ({ profile }: { profile: ProfileRecord }) => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const permitted = usePermitted();
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  const user = useUser();
  const address = addressOf(profile);
  // Refetches, because a change may have been saved although its response was lost.
  useOnReturn(() => void logFailure(Promise.all([dispatch(fetchFreshUser()), dispatch(fetchFreshProfiles())])));

  const openFaq = () => {
    void track('clicked-need-help', { pageName: 'Profile' });
    onOpenCRM();
  };
  return (
    <SimplePage
      title="Personal Profile"
      subtitle="Please contact Velor Support if you have issues updating your contact details."
      BackRowCTA={<AppBar.CTA text="View FAQ" onPress={openFaq} />}
      Body={
        <FullStoryView exclude>
          <List>
            <RowItem
              title="Legal Name"
              subtitle={[user?.firstName, user?.middleName, user?.lastName].filter(Boolean).join(' ')}
            />
            <RowItem
              title="Preferred Name"
              subtitle={user?.preferredName || user?.firstName || ''}
              onPress={() => dispatch(goto('Admin/Edit/PreferredName'))}
            />
            <RowItem
              title="Phone"
              subtitle={mask(PHONE_PATTERN, formatPhoneNumber(user?.phone).raw)}
              cta="Verified"
              onPress={permitted('EditPersonalProfile', goto('Admin/Edit/Phone'))}
            />
            <RowItem
              title="Email"
              subtitle={user?.email ?? ''}
              cta={user?.isVerified ? 'Verified' : 'Unverified'}
              onPress={permitted('EditPersonalProfile', goto('Admin/Edit/Email', {}))}
            />
            <RowItem
              title="Address"
              subtitle={addressText(address)}
              onPress={permitted('EditPersonalProfile', goto('Admin/Edit/Address', { address }))}
            />
          </List>
          <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
        </FullStoryView>
      }
    />
  );
};
