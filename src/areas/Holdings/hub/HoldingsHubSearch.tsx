/*
 * Renders the search field of the hub as a controlled input and reports each edit to its parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';

interface HoldingsHubSearchProps {
  /**
   * Read only on mount, as the initial state. A later change of this prop does not alter the
   * field.
   */
  firstText: string;
  onChange: (text: string) => void;
}

/** Keeps the typed text in its own state: the long list may update later. */
export const HoldingsHubSearch = ({ firstText, onChange }: HoldingsHubSearchProps) => {
  const [typed, setTyped] = useState(firstText);
  // Passes the text on exactly as typed; useHubRows converts it to lower case.
  const type = (text: string) => {
    setTyped(text);
    onChange(text);
  };
  return (
    <View style={styles.field}>
      <TextInputV2_DEPRECATED
        placeholder="Find a specific holding..."
        accessibilityLabel="Find a specific holding"
        value={typed}
        autoCapitalize="none"
        onChangeText={type}
      />
    </View>
  );
};

const styles = StyleSheet.create({ field: { paddingHorizontal: 12, paddingTop: 16, paddingBottom: 4 } });
