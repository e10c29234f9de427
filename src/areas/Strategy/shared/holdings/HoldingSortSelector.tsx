import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import type { HoldingSortKey } from './order';

type HoldingSortSelectorProps = {
  holdingsSortKeys: readonly HoldingSortKey[];
  selectedKey: HoldingSortKey;
  onKeySelect: (key: HoldingSortKey) => void;
};

export const HoldingSortSelector = ({ holdingsSortKeys, selectedKey, onKeySelect }: HoldingSortSelectorProps) => {
  const { isOpen, toggle } = Drawer.useToggle();
  const select = (key: HoldingSortKey) => {
    onKeySelect(key);
    toggle();
  };
  return (
    <>
      <Buttons.BorderedWithIcon
        text={selectedKey.shortDisplayName || selectedKey.displayName || ''}
        icon={isOpen ? 'ChevronDown' : 'ChevronUp'}
        onPress={toggle}
      />
      <Drawer show={isOpen} onDismiss={toggle} title="Sort holdings by">
        <List useDivider={-1}>
          {holdingsSortKeys.map((key) => (
            <ListItem.Text
              key={key.key}
              title={key.displayName}
              subtitle={key.subtitle ?? ''}
              hideIcon
              onPress={() => select(key)}
            />
          ))}
        </List>
      </Drawer>
    </>
  );
};
