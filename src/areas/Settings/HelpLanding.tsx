import { useDispatch } from '../../core/store/hooks';
import { logFailure } from '../../core/store/logFailure';
import { openChat } from '../../design/ports';
import { List } from '../../design/widgets/list/List';
import { ListItem } from '../../design/widgets/list/ListItem';
import { SimplePage } from '../../design/widgets/simple-page/SimplePage';
import { VersionIdentifier } from '../../navigation/updates/VersionIdentifier';
import { openHelpCenter } from '../Support/shared/helpCenter';

export const HelpLanding = () => {
  const dispatch = useDispatch();
  return (
    <SimplePage
      title="Help"
      Body={
        <>
          <List>
            <ListItem.Text title="Help Center" onPress={() => dispatch(openHelpCenter())} />
            <ListItem.Text
              title="Investor Relations Team"
              iconText="Contact Us"
              onPress={() => void logFailure(dispatch(openChat()))}
            />
          </List>
          <VersionIdentifier.VersionColumn />
        </>
      }
    />
  );
};
