import { StyleSheet } from 'react-native';

import { InlineText } from '../../foundations/text/Text';

/** Heading for screen readers on a page without a visible title, such as a video. */
export const ScreenReaderHeading = ({ text }: { text: string }) => (
  <InlineText role="heading" numberOfLines={1} style={styles.heading}>
    {text}
  </InlineText>
);

const styles = StyleSheet.create({
  heading: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
