/*
 * Draws the card for one question thread: its age, the question, the start of the first reply and
 * that reply's author. The two exported previews feed the same Preview and differ in the variant,
 * which decides whether the line with the age is shown. A press on Container runs open, which
 * starts the tracking and then navigates to the question.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { dateFormat } from '../../../../core/format/dateFormat';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorBold, VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { VelorCircle } from '../../../../design/widgets/basics/VelorCircle';
import { AVATAR_SIZE, VelorTakeAvatar } from '../ImageSize';
import type { AskVelorReply, AskVelorThread } from './askVelorThread';
import { useAskVelorAnything } from './useAskVelorAnything';

export type VelorTakeVariant = 'preview' | 'faq';

const Container = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => (
  <PressableOpacityV2 onPress={onPress}>
    <BorderedBox style={styles.card}>{children}</BorderedBox>
  </PressableOpacityV2>
);

const MAX_AVATARS = 2;
/**
 * Width by which neighbours in the avatar row overlap. It is a negative right margin on each item,
 * and the row's right padding of the same size makes up for the margin of the last one.
 */
const OVERLAP = 13;

/** Pictures of up to two authors. With several authors, also the number of replies. */
const Avatars = ({ replies }: { replies: AskVelorReply[] }) => {
  const ring = { borderColor: useColorSetting_DEPRECATED('VelorTake.background') };
  // Authors are told apart by picture, not by name. The Set keeps the order of first appearance,
  // and all absent or empty pictures become a single null: replies with a.png, a.png and no
  // picture give two sources, a.png and null.
  const sources = [...new Set(replies.map(({ author }) => author.imageSrc || null))];
  const pictures = sources
    .slice(0, MAX_AVATARS)
    .map((source) => <VelorTakeAvatar key={source} imageUri={source} style={ring} />);
  // Counts replies, not pictures: three replies with two different pictures show a 3.
  const count = <VelorCircle.Number key="count" number={replies.length} size={AVATAR_SIZE} style={ring} />;
  // The count comes first, and zIndex falls from left to right, so with two pictures the items get
  // 3, 2 and 1 and the count lies on top.
  const items = sources.length > 1 ? [count, ...pictures] : pictures;
  return (
    <Row style={{ paddingRight: OVERLAP }}>
      {items.map((item, index) => (
        <View key={item.key} style={[styles.overlapping, { zIndex: items.length - index }]}>
          {item}
        </View>
      ))}
    </Row>
  );
};

type PreviewProps = {
  question: string;
  questionId: string;
  publishedAt: Date;
  replies?: AskVelorReply[];
  variant?: VelorTakeVariant;
};

/** A question with the start of its first reply. A press opens the question with all replies. */
const Preview = ({ question, questionId, publishedAt, replies = [], variant = 'preview' }: PreviewProps) => {
  const trackEvent = useTrackEvent();
  const { trackVelorTakeViewed, gotoAskVelorQuestionViewer } = useAskVelorAnything();
  // Nothing here sorts the replies, so the one quoted on the card is whichever the caller puts
  // first.
  const [first] = replies;
  // Neither tracking call is awaited, so the question opens without waiting for their responses.
  const open = () => {
    void trackEvent('home-card-clicked', { contentId: questionId, type: 'mivo' });
    void trackVelorTakeViewed(questionId);
    gotoAskVelorQuestionViewer(questionId);
  };
  // The age runs from the first reply if there is one, else from the question itself, in step with
  // the choice between 'Answered' and 'Asked' below.
  const when = dateFormat.readableDurationSince(first?.createdAt ?? publishedAt);
  // The author row needs both a name and a title on the first reply. If either is absent, the
  // avatars of all replies are left out with it.
  return (
    <Container onPress={open}>
      {variant === 'preview' && (
        <VelorText.Caption>
          <VelorBold>{`${first ? 'Answered' : 'Asked'} ${when}`}</VelorBold>
        </VelorText.Caption>
      )}
      <View style={styles.texts}>
        <VelorText.BodyOne numberOfLines={5}>
          <VelorBold>{question}</VelorBold>
        </VelorText.BodyOne>
        {first && (
          <VelorText.BodyTwo color="text.secondary" numberOfLines={2}>
            {first.text}
          </VelorText.BodyTwo>
        )}
      </View>
      {first?.author.name && first.author.authorTitle ? (
        <Row style={styles.footer}>
          <Avatars replies={replies} />
          <View style={styles.name}>
            <VelorText.Caption color="text.primary">{first.author.name}</VelorText.Caption>
            <VelorText.Caption>{first.author.authorTitle}</VelorText.Caption>
          </View>
        </Row>
      ) : null}
    </Container>
  );
};

export const VelorTake = { Preview, Container };

type ItemProps = { item: AskVelorThread };

/**
 * The thread's createdAt is passed on as publishedAt, the name Preview has for the date of the
 * question.
 */
export const InboxTakePreview = ({ item: { createdAt, ...thread } }: ItemProps) => (
  <Preview {...thread} publishedAt={createdAt} />
);

export const StrategyFAQTakePreview = ({ item: { createdAt, ...thread } }: ItemProps) => (
  <Preview {...thread} publishedAt={createdAt} variant="faq" />
);

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  texts: { minHeight: 40, gap: 4 },
  overlapping: { marginRight: -OVERLAP },
  footer: { gap: 12 },
  name: { flex: 1 },
});
