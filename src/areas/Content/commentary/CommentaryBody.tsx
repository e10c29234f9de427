import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { RichTextRenderer } from '../../../sdui/richText/RichTextRenderer';
import { AuthorRow } from './AuthorRow';

const ParagraphText = ({ children }: PropsWithChildren) => (
  <VelorText.BodyTwo color="text.primary">{children}</VelorText.BodyTwo>
);

const overrides = { ParagraphText };

type CommentaryBodyProps = {
  richText?: ComponentProps<typeof RichTextRenderer>['richText'] | null;
  datePublished?: string | null;
};

export const CommentaryBody = ({ richText, datePublished }: CommentaryBodyProps) => (
  <View style={styles.body}>
    {richText && (
      <View style={styles.text}>
        <RichTextRenderer richText={richText} overrides={overrides} />
      </View>
    )}
    <Spacer.V spacing={3} />
    <AuthorRow datePublished={datePublished} />
  </View>
);

const styles = StyleSheet.create({
  body: { padding: 20 },
  // Cancels the top margin of the first paragraph.
  text: { marginTop: -8 },
});
