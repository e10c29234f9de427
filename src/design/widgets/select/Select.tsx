import { type ReactNode, useState } from 'react';
import { FlatList, View } from 'react-native';

import { getSpacingValue } from '../../foundations/layout/Spacer';
import { useColor } from '../../foundations/theme/colors';
import { DrawerModal } from '../drawer/DrawerModal';
import { pinnedDrawerStyle, useDrawerInsets } from '../drawer/drawerStyle';
import { DrawerHeader } from '../drawer/DrawerText';
import { closeKeyboard } from '../inputs/closeKeyboard';
import { PencilRow } from '../inputs/older/InputRows';
import { List, ListDivider } from '../list/List';
import { ListItem } from '../list/ListItem';
import { SheetModal } from '../modals/SheetModal';

type Option<T> = { label: string; value: T };

type SelectProps<T> = {
  name: string;
  label: string;
  options: Option<T>[];
  selected?: Option<T>;
  onSelect: (option: Option<T>) => void;
};

/** Number of rows that a drawer can render without a noticeable delay. */
const LONG_LIST = 40;

/** Oldest picker: a row with a pencil that opens a drawer of options. */
export const Select = <T,>({ name, label, options, selected, onSelect }: SelectProps<T>) => {
  const [shown, setShown] = useState(false);
  const Drawer = options.length > LONG_LIST ? LongDrawer : ShortDrawer;
  const open = () => {
    // An open keyboard would cover the options.
    closeKeyboard();
    setShown(true);
  };
  const drawOption = (option: Option<T>) => (
    <ListItem.Text
      key={option.label}
      title={option.label}
      onPress={() => {
        onSelect(option);
        setShown(false);
      }}
    />
  );
  return (
    <>
      <PencilRow value={selected?.label ?? ''} name={name} label={label} onIconPress={open} />
      <Drawer
        show={shown}
        onDismiss={() => setShown(false)}
        title={`Select ${label}`}
        options={options}
        drawOption={drawOption}
      />
    </>
  );
};

type DrawerProps<T> = {
  show: boolean;
  onDismiss: () => void;
  title: string;
  options: Option<T>[];
  drawOption: (option: Option<T>) => ReactNode;
};

const ShortDrawer = <T,>({ options, drawOption, ...drawer }: DrawerProps<T>) => (
  <DrawerModal {...drawer}>
    <List>{options.map(drawOption)}</List>
  </DrawerModal>
);

/** Only renders rows near the visible area. */
const LongDrawer = <T,>({ options, drawOption, title, ...sheet }: DrawerProps<T>) => {
  const backgroundColor = useColor('surface.Z1');
  const { paddingTop, paddingBottom } = useDrawerInsets();
  const paddingHorizontal = getSpacingValue(5);
  return (
    <SheetModal {...sheet} opacity="on" label={title}>
      <View testID="drawer" style={[pinnedDrawerStyle, { height: '90%', backgroundColor, paddingTop }]}>
        <View style={{ paddingHorizontal }}>
          <DrawerHeader title={title} padBottom={false} />
        </View>
        <FlatList
          data={options}
          keyExtractor={(option) => option.label}
          renderItem={({ item }) => <>{drawOption(item)}</>}
          ItemSeparatorComponent={ListDivider}
          initialNumToRender={16}
          windowSize={5}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingHorizontal, paddingBottom }}
        />
      </View>
    </SheetModal>
  );
};
