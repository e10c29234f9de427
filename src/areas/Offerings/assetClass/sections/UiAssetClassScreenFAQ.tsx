/*
 * Renders the frequently asked questions as a list of pressable titles. The answers are not part
 * of this section: a press passes the item's action to the UI action handler, which decides what
 * opens.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import type { SectionProps } from './types';

export const UiAssetClassScreenFAQ = ({ section }: SectionProps<'UiAssetClassScreenFAQ'>) => {
  const handleUiAction = useHandleUiAction();
  // Without `v1` content even the heading is left out. Missing `faqItems` leave the heading above
  // an empty list.
  const content = section.data?.v1;
  if (!content) return null;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.SubtitleOne role="heading">FAQ</VelorText.SubtitleOne>
      <Spacer.V spacing={2} />
      <List>
        {content.faqItems?.map(({ title, action }, index) => (
          <ListItem.Text key={index} title={title} onPress={() => void handleUiAction(action)} />
        ))}
      </List>
    </VelorPadded>
  );
};
