import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { BasicDisclosureDrawer } from './drawers/BasicDisclosureDrawer';

type FootnoteLinkProps = { text: string; prefix?: string; onPress: () => void };

export const FootnoteLink = ({ text, prefix, onPress }: FootnoteLinkProps) => (
  <VelorText.Caption hitSlop={12} onPress={onPress} style={styles.note}>
    {prefix}
    <VelorUnderline>{text}</VelorUnderline>
  </VelorText.Caption>
);

type Disclosure = { disclosureCopy?: string | null; title?: string | null; body?: string | null };

/** Footnote below figures that opens their disclosure. */
export const DisclosureFootnote = ({ disclosure }: { disclosure?: Disclosure | null }) => {
  const [isOpen, setOpen] = useState(false);
  if (!disclosure?.disclosureCopy) return null;
  return (
    <>
      <FootnoteLink text={disclosure.disclosureCopy} onPress={() => setOpen(true)} />
      <BasicDisclosureDrawer
        title={disclosure.title}
        body={disclosure.body}
        isDrawerOpen={isOpen}
        onDismiss={() => setOpen(false)}
      />
    </>
  );
};

const styles = StyleSheet.create({ note: { marginTop: 6, alignSelf: 'flex-end', textAlign: 'right', fontSize: 10 } });
