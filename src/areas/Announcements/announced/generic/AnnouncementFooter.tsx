/*
 * Renders the list of a generic announcement below a divider, either as pairs of label and value
 * or as rows with an icon. The type of the footer selects the variant, and an unknown type goes to
 * Unhandled.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { SduiImage } from '../../../../design/server/SduiImage';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import type { Footer } from './content';
import { Unhandled } from './Unhandled';

/** A list below the text. */
export const AnnouncementFooter = (footer: Footer) => {
  switch (footer.type) {
    // Labels are the keys of an object, so they are unique and can serve as React keys. Rows
    // follow the object's key order, in which integer-like labels come first.
    case 'SdUi/ValueList':
      return (
        <>
          <Divider verticalSpacing={4} />
          {Object.entries(footer.values).map(([label, value]) => (
            <ListItem.Detail key={label} field={label} value={value} />
          ))}
        </>
      );
    // Labels may repeat in this array, so the index is the key.
    case 'SdUi/IconList':
      return (
        <>
          <Divider verticalSpacing={4} />
          <VelorText.SubtitleOne>{footer.title}</VelorText.SubtitleOne>
          {footer.values.map(({ icon, label }, index) => (
            <View key={index} style={styles.row}>
              <SduiImage imageAsset={icon} width={24} height={24} style={styles.icon} />
              <VelorText.SubtitleOne style={styles.label}>{label}</VelorText.SubtitleOne>
            </View>
          ))}
        </>
      );
    default:
      return <Unhandled part="footer" type={(footer as { type: unknown }).type} />;
  }
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 16 },
  icon: { width: 24, height: 24 },
  label: { marginLeft: 12 },
});
