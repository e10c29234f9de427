import { StyleSheet } from 'react-native';

import { InlineText } from '../../foundations/text/Text';

/** For a page that shows no title, such as a film's: readers begin there and hear where they are. */
export const UnseenHeading = ({ text }: { text: string }) => (
  <InlineText role="heading" numberOfLines={1} style={styles.heading}>
    {text}
  </InlineText>
);

const styles = StyleSheet.create({
  heading: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
