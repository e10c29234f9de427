import { Fragment, useState } from 'react';

import { SelectV2 } from '../../../design/widgets/select/SelectV2';
import { useJsonForm } from '../FormContext';
import { chosenValues, DESELECT_ALL_OPTIONS_VALUES, without } from '../logic/choices';
import type { FormElementOf } from '../types';
import { Separator } from './ListHeader';
import { OptionDrawer } from './OptionDrawer';

type Props = { element: FormElementOf<'UiFormSelectWithDropdownComponent'> };
type Option = NonNullable<Props['element']['options']>[number];

const none = DESELECT_ALL_OPTIONS_VALUES;

export const UiFormSelectWithDropdown = ({ element }: Props) => {
  const { ref, options } = element;
  const { getFormValue, setFormValue } = useJsonForm();
  const [isOpen, setIsOpen] = useState(false);
  // Kept while the drawer closes.
  const [openOption, setOpenOption] = useState<Option>();
  const dropdown = openOption?.dropdown;

  const stored = () => chosenValues(getFormValue(ref));
  const store = (value: unknown[]) => setFormValue({ fieldRef: ref, value });

  const pressNone = () => {
    if (stored().includes(none)) return store([]);
    store([none]);
    for (const option of options ?? [])
      if (option.dropdown) setFormValue({ fieldRef: option.dropdown.ref, value: undefined });
  };
  const press = (option: Option) => {
    if (option.dropdown) {
      setOpenOption(option);
      setIsOpen(true);
    } else if (option.value === none) pressNone();
  };

  return (
    <>
      {options?.map((option, place) => (
        <Fragment key={place}>
          {place > 0 && <Separator />}
          <SelectV2
            multi
            title={option.title ?? ''}
            subtitle={option.subtitle}
            selected={stored().includes(option.value)}
            onPress={() => press(option)}
          />
        </Fragment>
      ))}
      <OptionDrawer
        element={element}
        show={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={dropdown?.dropdownTitle}
        disclaimer={dropdown?.disclaimer?.label}
        options={dropdown?.options}
        chosen={dropdown && getFormValue(dropdown.ref)}
        onChoose={(value) => {
          setFormValue({ fieldRef: dropdown?.ref, value });
          const others = without(stored(), none);
          store(others.includes(openOption?.value) ? others : [...others, openOption?.value]);
        }}
        onClear={() => {
          setFormValue({ fieldRef: dropdown?.ref, value: undefined });
          store(without(stored(), openOption?.value));
        }}
      />
    </>
  );
};
