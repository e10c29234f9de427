import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { VelorText } from '../../foundations/text/Text';
import { useColor } from '../../foundations/theme/colors';
import { Divider } from '../basics/Divider';
import { Drawer } from '../drawer/Drawer';
import { closeKeyboard } from '../inputs/closeKeyboard';
import { DropdownBox } from './DropdownBox';
import { OptionScroll } from './OptionScroll';

interface VDLDropdownProps {
  label: string;
  options?: readonly { title: string; value: string }[];
  placeholder?: string;
  value?: string;
  onChange: (value: string) => void;
}

/** Choice of one option from a long list in a bottom drawer. */
export const VDLDropdown = ({ label, options = [], placeholder, value = '', onChange }: VDLDropdownProps) => {
  const { isOpen, toggle } = Drawer.useToggle();
  const title = `Select ${label}`;
  const header = (
    <View style={{ backgroundColor: useColor('surface.Z1') }}>
      <VelorText.SubtitleTwo role="heading" style={styles.title}>
        {title}
      </VelorText.SubtitleTwo>
      <Divider />
    </View>
  );
  const open = () => {
    // An open keyboard would cover the options, and take the first tap on them.
    closeKeyboard();
    toggle();
  };
  const choose = (chosen: string) => {
    onChange(chosen);
    toggle();
  };
  return (
    <>
      <DropdownBox label={label} placeholder={placeholder} options={options} value={value} onPress={open} />
      <Drawer show={isOpen} onDismiss={toggle} label={title}>
        {/* The session recorder sees the drawer outside its form, so its content must be excluded here. */}
        <FullStoryView exclude>
          <OptionScroll Header={header} options={options} chosen={value} onPress={choose} />
        </FullStoryView>
      </Drawer>
    </>
  );
};

const styles = StyleSheet.create({ title: { paddingBottom: 12 } });
