/*
 * Puts a section title on one line with a button that opens a disclaimer drawer. Button and drawer
 * depend on the same disclaimer, so without one only the title is left.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { useDrawerState } from '../widgets/useDrawerState';
import { type DisclaimerContent, DisclaimerDrawer } from './DisclaimerDrawer';

/**
 * Adds the label of the opening button to the content of the drawer.
 */
export type SectionDisclaimer = DisclaimerContent & { disclaimerCtaLabel: string | null };

type SectionHeaderProps = { title: string | null; disclaimer: SectionDisclaimer | null };

/** The title of a section, with a text that tells more about it. */
export const SectionHeader = ({ title, disclaimer }: SectionHeaderProps) => {
  // The state belongs to this one header, so opening the disclaimer of one section leaves the
  // others closed.
  const { isOpen, open, close } = useDrawerState();
  return (
    <View style={styles.line}>
      <VelorText.SubtitleOne role="heading">{title}</VelorText.SubtitleOne>
      {disclaimer && (
        <>
          <Buttons.Text text={disclaimer.disclaimerCtaLabel ?? ''} hitSlop={12} onPress={open} />
          <DisclaimerDrawer {...disclaimer} show={isOpen} onDismiss={close} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
