/*
 * Shows a button that opens a drawer with a list of chart views. It keeps no state: the parent
 * owns isOpen, and both the button and the dismissal of the drawer ask for a change through
 * toggle. Choosing an item only reports its type to the parent.
 */
import type { ComponentType } from 'react';

import type { IconProps } from '../../../../design/foundations/icons/Glyph';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { DrawerModal } from '../../../../design/widgets/drawer/DrawerModal';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';

export interface UniChartView {
  /**
   * Identifies the view: it is the list key, so it must be unique, and the value given to
   * onSelectView.
   */
  type: string;
  title: string;
  description: string;
  Icon?: ComponentType<IconProps>;
}

interface ViewsMenuProps {
  viewOptions: readonly UniChartView[];
  /**
   * The menu doesn't call toggle after a choice, so the parent has to set isOpen to false here if
   * the drawer should close.
   */
  onSelectView: (type: string) => void;
  isOpen: boolean;
  toggle: () => void;
}

/** Menu with other views of the same chart. */
export const UniChartViewsMenu = ({ viewOptions, onSelectView, isOpen, toggle }: ViewsMenuProps) => (
  <>
    <PressableOpacityV2 onPress={toggle} accessibilityLabel="Views" hitSlop={10} style={{ paddingHorizontal: 16 }}>
      <VelorIcon.Tweak width={24} height={24} colorSetting="text.primary" />
    </PressableOpacityV2>
    <Divider.H height={30} />
    <DrawerModal show={isOpen} onDismiss={toggle} title="Views">
      <List useDivider={-1}>
        {viewOptions.map(({ type, title, description, Icon }) => (
          <ListItem.Text
            key={type}
            title={title}
            subtitle={description}
            left={Icon && <Icon width={24} height={24} />}
            onPress={() => onSelectView(type)}
          />
        ))}
      </List>
    </DrawerModal>
  </>
);
