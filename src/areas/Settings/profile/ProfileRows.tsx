import { admin } from '../../../core/accounts/admin';
import { accountHooks } from '../../../core/accounts/hooks';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';

const AccountNumber = ({ accountNumber }: { accountNumber: string }) => (
  <FullStoryView exclude>
    <Row.SpaceBetween>
      <VelorText.Caption>Account Number: </VelorText.Caption>
      <VelorText.Caption>{accountNumber}</VelorText.Caption>
    </Row.SpaceBetween>
    <Spacer.V spacing={4} />
  </FullStoryView>
);

/** Profiles of the selected account, including those that belong to no single account. */
export const ProfileRows = () => {
  const dispatch = useDispatch();
  const selectedId = accountHooks.useSelectedOpenAccountId();
  const accountNumber = useSelector((state) => admin.getAccount(selectedId, state)?.accountNumber);
  const profiles = useSelector((state) => admin.getProfiles(state)).filter(
    ({ accountId }) => !selectedId || !accountId || accountId === selectedId,
  );
  if (!profiles.length) {
    return (
      <>
        <VelorText.BodyOne color="text.secondary">
          {selectedId ? 'You have no profile for this account yet.' : 'You have no profiles yet.'}
        </VelorText.BodyOne>
        <Spacer.V spacing={4} />
      </>
    );
  }
  return (
    <>
      {accountNumber && <AccountNumber accountNumber={accountNumber} />}
      <List>
        {profiles.map((profile) => (
          <ListItem.Text
            key={`${profile.type} ${profile.id}`}
            title={profile.title}
            subtitle={profile.subtitle}
            onPress={() => dispatch(admin.setCurrentProfile(profile, true))}
          />
        ))}
      </List>
    </>
  );
};
