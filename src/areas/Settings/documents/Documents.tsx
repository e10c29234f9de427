import { admin } from '../../../core/accounts/admin';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

const kinds = [
  { title: 'Trade Confirmations', open: () => admin.gotoConfirmations() },
  { title: 'Account Statements', open: () => admin.gotoStatements() },
  { title: 'Tax Documents', open: () => goto('Admin/Documents/TaxDocuments') },
  { title: 'Legal Documents', open: () => admin.gotoLegalDocuments() },
  { title: 'Shared Documents', open: () => goto('Admin/Documents/SharedDocuments') },
  { title: 'Required Documents', open: () => goto('Upload/RequiredList'), badge: 'docs-required' },
];

export const Documents = () => {
  const dispatch = useDispatch();
  return (
    <SimplePage
      title="Documents"
      Body={
        <List>
          {kinds.map(({ open, ...row }) => (
            <ListItem.Text key={row.title} {...row} onPress={() => dispatch(open())} />
          ))}
        </List>
      }
    />
  );
};
