import { admin } from '../../../core/accounts/admin';
import { useDispatch } from '../../../core/store/hooks';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { BanksPage, useChosenBanks } from '../shared/BanksPage';

export const Banks = () => {
  const dispatch = useDispatch();
  const rows = [...useChosenBanks(), { id: '', title: 'Add bank', subtitle: '' }];
  return (
    <PageContainer name="Banks">
      <BanksPage
        title="Linked Banks"
        Body={
          <List>
            {rows.map(({ id, title, subtitle }) => (
              <ListItem.Text
                key={id}
                title={title}
                subtitle={subtitle}
                onPress={() => void dispatch(admin.gotoBank(id))}
              />
            ))}
          </List>
        }
      />
    </PageContainer>
  );
};
