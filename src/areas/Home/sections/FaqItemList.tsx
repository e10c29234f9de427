import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import type { FaqItems } from './types';

/** List of questions. Each opens its answer. */
export const FaqItemList = ({ faqItems }: { faqItems: FaqItems }) => {
  const handleUiAction = useHandleUiAction();
  return (
    <List>
      {faqItems?.map(({ title, action }) => (
        <ListItem.Text key={title} title={title} onPress={() => handleUiAction(action)} />
      ))}
    </List>
  );
};
