import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { DropdownBox } from '../../../design/widgets/select/DropdownBox';
import { useJsonForm } from '../FormContext';
import type { FormElementOf } from '../types';
import { OptionDrawer } from './OptionDrawer';

export const UiDropdownSelect = ({ element }: { element: FormElementOf<'UiDropdownSelectComponent'> }) => {
  const { ref, label, placeholder, options } = element;
  const { getFormValue, setFormValue } = useJsonForm();
  const { isOpen, toggle } = Drawer.useToggle();
  const answer = getFormValue(ref);
  return (
    <>
      <DropdownBox label={label} placeholder={placeholder} options={options} value={answer} onPress={toggle} />
      <OptionDrawer
        element={element}
        show={isOpen}
        onDismiss={toggle}
        title={label}
        options={options}
        chosen={answer}
        onChoose={(value) => setFormValue({ fieldRef: ref, value })}
        onClear={() => setFormValue({ fieldRef: ref, value: undefined })}
      />
    </>
  );
};
