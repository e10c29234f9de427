import { StyleSheet, View } from 'react-native';

import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { Line } from '../../../design/widgets/basics/Line';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { ContentfulRichTextRender } from '../../../sdui/richText/ContentfulRichTextRender';
import { VelorTakeAvatar } from '../shared/ImageSize';
import type { AskVelorReply, AskVelorThread } from '../shared/questions/askVelorThread';

const HOUR = 3_600_000;

/** True if the same author wrote the reply above, less than two hours later: their name isn't repeated. */
export const continues = (reply: AskVelorReply, previous?: AskVelorReply) =>
  previous !== undefined &&
  previous.author.name === reply.author.name &&
  Math.trunc((previous.createdAt.getTime() - reply.createdAt.getTime()) / HOUR) <= 1;

const Reply = ({ reply: { author, richText, text }, isNamed }: { reply: AskVelorReply; isNamed: boolean }) => (
  <View>
    {isNamed && (
      <Row style={styles.author}>
        <VelorTakeAvatar imageUri={author.imageSrc} />
        <View style={styles.name}>
          <VelorText.Caption color="text.primary">{author.name}</VelorText.Caption>
          <VelorText.Caption>{author.authorTitle}</VelorText.Caption>
        </View>
      </Row>
    )}
    {richText ? (
      <ContentfulRichTextRender richText={richText} />
    ) : (
      <VelorText.BodyOne color="text.secondary">{text.trim()}</VelorText.BodyOne>
    )}
  </View>
);

/** A question with all its replies. */
export const FullTake = ({ question, replies }: Pick<AskVelorThread, 'question' | 'replies'>) => (
  <VelorPadded useFlex={false}>
    <VelorText.Heading2 selectable>{question}</VelorText.Heading2>
    <View style={styles.replies}>
      {replies.length === 0 && (
        <VelorText.BodyOne color="text.secondary">This question has not yet been answered.</VelorText.BodyOne>
      )}
      {replies.map((reply, index) => {
        const isNamed = !continues(reply, replies[index - 1]);
        return (
          <View key={index}>
            {index > 0 && isNamed && <Line verticalSpacing={5} />}
            <Reply reply={reply} isNamed={isNamed} />
          </View>
        );
      })}
    </View>
  </VelorPadded>
);

const styles = StyleSheet.create({
  replies: { paddingTop: 20 },
  author: { gap: 12, minHeight: 28, marginBottom: 4 },
  name: { flex: 1 },
});
