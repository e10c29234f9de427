import { SelectableOptionList } from '../../../design/widgets/select/SelectableOptionList';
import type { LightDarkIcon } from '../../../design/widgets/select/SelectV2';
import { useJsonForm } from '../FormContext';
import { chosenValues, resolveNone } from '../logic/choices';
import type { FormElementOf } from '../types';

type Props = { element: FormElementOf<'UiFormSelectComponent'> };
type Option = NonNullable<Props['element']['options']>[number];

const iconOf = ({ icon }: Option): LightDarkIcon | null => {
  const { light, dark } = icon?.lightDarkAsset ?? {};
  return light && dark ? { lightDarkAsset: { light, dark } } : null;
};

const optionsOf = ({ options }: Props['element'], isSelected: (value: string | null) => boolean) =>
  (options ?? []).map((option) => ({
    title: option.title ?? '',
    subtitle: option.subtitle,
    value: option.value,
    icon: iconOf(option),
    isSelected: isSelected(option.value),
  }));

const SingleSelect = ({ element }: Props) => {
  const { canAutoProgress, getFormValue, setFormValue } = useJsonForm();
  const answer = getFormValue(element.ref);
  return (
    <SelectableOptionList
      opensNextPage={canAutoProgress}
      options={optionsOf(element, (value) => value === answer)}
      onSelectionChanged={(value) => setFormValue({ fieldRef: element.ref, value })}
    />
  );
};

const MultiSelect = ({ element }: Props) => {
  const { getFormValue, setFormValue } = useJsonForm();
  const stored = chosenValues(getFormValue(element.ref));
  return (
    <SelectableOptionList
      multi
      options={optionsOf(element, (value) => stored.includes(value))}
      onSelectionChanged={(values) => setFormValue({ fieldRef: element.ref, value: resolveNone(values, stored) })}
    />
  );
};

export const UiFormSelectInput = ({ element }: Props) =>
  element.multiple ? <MultiSelect element={element} /> : <SingleSelect element={element} />;
