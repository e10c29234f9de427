import { type ComponentProps, type ReactNode, type Ref, useState } from 'react';

import type { ShakeHandle } from '../../../../design/widgets/animations/Shakeable';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { SelectableOptionList } from '../../../../design/widgets/select/SelectableOptionList';
import { PickerBase } from './PickerBase';

export type PickerOption<Value> = ComponentProps<typeof SelectableOptionList<Value>>['options'][number];

type PickerWithOptionsListProps<Value> = {
  eyebrow: string;
  drawerTitle: string;
  title: string;
  options: PickerOption<Value>[];
  onOptionSelected: (value: Value) => void;
  ExtraDrawerContent?: ReactNode;
  ref?: Ref<ShakeHandle>;
};

export const PickerWithOptionsList = <Value,>({
  eyebrow,
  drawerTitle,
  title,
  options,
  onOptionSelected,
  ExtraDrawerContent,
  ref,
}: PickerWithOptionsListProps<Value>) => {
  const [showDrawer, setShowDrawer] = useState(false);
  return (
    <PickerBase ref={ref} eyebrow={eyebrow} title={title} showDrawer={showDrawer} setShowDrawer={setShowDrawer}>
      <Drawer.Header title={drawerTitle} padBottom={false} />
      <SelectableOptionList
        noBorders
        options={options}
        onSelectionChanged={(value) => {
          onOptionSelected(value);
          setShowDrawer(false);
        }}
      />
      {ExtraDrawerContent}
    </PickerBase>
  );
};
