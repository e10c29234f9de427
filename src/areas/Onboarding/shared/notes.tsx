import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { VelorBold } from '../../../design/foundations/text/Text';
import type { ColorToken } from '../../../design/foundations/theme/palettes';
import { Disclaimer } from '../../../design/widgets/basics/Disclaimer';

// Short notes that tell why a question is asked.

type NoteProps = { icon: 'Lock' | 'CheckmarkCircle' | 'EyeClose' | 'Phone'; color?: ColorToken; children: ReactNode };

export const Note = ({ icon, color = 'icon.primary', children }: NoteProps) => {
  const Icon = VelorIcon[icon];
  return (
    <Disclaimer
      TextJSX={children}
      IconElement={
        // Fixed width: icons differ in width, and the texts beside them must align.
        <View style={styles.icon}>
          <Icon width={20} height={20} colorSetting={color} />
        </View>
      }
    />
  );
};

export const LockNote = (props: Omit<NoteProps, 'icon'>) => <Note icon="Lock" {...props} />;

export const TaxNote = ({ color }: { color?: ColorToken }) => (
  <LockNote color={color}>Federal law requires us to collect this information for tax reporting purposes.</LockNote>
);

export const IdentityNote = ({ color }: { color?: ColorToken }) => (
  <LockNote color={color}>Federal law requires us to collect this information to verify your identity.</LockNote>
);

export const AddressNote = () => (
  <LockNote color="icon.accent">
    We use your address to verify your identity and protect you and your investments from fraud.
  </LockNote>
);

export const SecurityNotes = () => (
  <>
    <IdentityNote color="icon.secondary" />
    <Note icon="CheckmarkCircle" color="icon.secondary">
      Security is our top priority. Your information is protected with bank-grade SSL encryption.
    </Note>
    <Note icon="EyeClose" color="icon.secondary">
      We will never perform a credit check or report with your information.
    </Note>
  </>
);

export const AccessNote = () => (
  <Note icon="CheckmarkCircle">
    Your employment status <VelorBold>does not</VelorBold> affect your access to Velor investment strategies.
  </Note>
);

export const EmployerNote = () => (
  <Note icon="Phone">
    Velor will <VelorBold>never</VelorBold> contact your employer.
  </Note>
);

const styles = StyleSheet.create({ icon: { width: 20, alignItems: 'center' } });
