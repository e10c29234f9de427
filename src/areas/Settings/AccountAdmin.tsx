import { accountAdmin } from '../../core/accounts/accountAdmin';
import { accountHooks } from '../../core/accounts/hooks';
import { startAccountOpeningForOnboarding } from '../../core/ports';
import { useDispatch } from '../../core/store/hooks';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { List } from '../../design/widgets/list/List';
import { ListItem } from '../../design/widgets/list/ListItem';
import { PageContainer } from '../../design/widgets/page/PageContainer';
import { usePermitted } from '../Onboarding/shared/identity/usePermitted';
import { closeAccount } from './closing/closeAccount';
import { ColorSchemeToggle } from './ColorSchemeToggle';
import { ProfileRows } from './profile/ProfileRows';
import { ProfilesPage } from './profile/ProfilesPage';
import { YieldboxSettingsListItem } from './shared/YieldboxSettingsListItem';

const Preferences = () => {
  const dispatch = useDispatch();
  const selectedId = accountHooks.useSelectedOpenAccountId();
  return (
    <>
      <VelorText.SubtitleOne role="heading">Preferences</VelorText.SubtitleOne>
      <Spacer.V spacing={2} />
      {selectedId && <YieldboxSettingsListItem accountId={selectedId} />}
      <List>
        <ListItem.Text title="Push Notifications" onPress={() => dispatch(accountAdmin.gotoPushNotifications())} />
        <ListItem.Text title="Default Account" onPress={() => dispatch(accountAdmin.gotoDefault())} />
        <ColorSchemeToggle />
      </List>
    </>
  );
};

/** Profiles, opening and closing accounts, and app preferences. */
export const AccountAdmin = () => {
  const dispatch = useDispatch();
  const permitted = usePermitted();
  return (
    <PageContainer name="AccountAdmin">
      <ProfilesPage
        title="Profile"
        Body={
          <>
            <ProfileRows />
            <List>
              <ListItem.Text title="Open Account" onPress={() => dispatch(startAccountOpeningForOnboarding())} />
              <ListItem.Text
                title="Close Account"
                onPress={permitted('CloseAccount', closeAccount.gotoCloseAccount())}
              />
            </List>
            <Spacer.V spacing={10} />
            <Preferences />
          </>
        }
      />
    </PageContainer>
  );
};
