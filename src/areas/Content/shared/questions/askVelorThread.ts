/*
 * Converts feed items and full questions from GraphQL into the plain threads that the cards use.
 * toAskVelorThread turns away an unusable question and passes its replies through toReply, which
 * drops unusable ones. Both take their dates from timeOf.
 */
import type { AskVelorFeedItemFragment, AskVelorFullQuestionFragment } from '../../../../graphql/generated/operations';

type QueriedReply = NonNullable<NonNullable<AskVelorFeedItemFragment['replies']>[number]>;
type RichText = NonNullable<NonNullable<AskVelorFullQuestionFragment['replies']>[number]>['richText'];

/** An answer of the investment team. */
export interface AskVelorReply {
  text: string;
  createdAt: Date;
  author: { name: string | null; authorTitle: string | null; imageSrc: string | null };
  richText?: RichText;
}

/** An investor's question with its replies. */
export interface AskVelorThread {
  questionId: string;
  question: string;
  createdAt: Date;
  submitter: string;
  replies: AskVelorReply[];
}

/**
 * Without a publication date the current time is used, so such an item looks brand new and gets
 * another date at each conversion.
 */
const timeOf = (timestamps: QueriedReply['timestamps']) =>
  timestamps?.publishedAt ? new Date(timestamps.publishedAt) : new Date();

/**
 * Returns an array of one or none, so that flatMap can convert and filter in one pass: a null
 * between two complete replies leaves two.
 */
const toReply = (reply: QueriedReply | null): AskVelorReply[] => {
  const { plainText, author, timestamps } = reply ?? {};
  if (!plainText || !author?.authorInfo) return [];
  const { name, title, headshot } = author.authorInfo;
  // The richText key is added only if the queried reply has it, so its absence tells that it was
  // not part of the result.
  return [
    {
      text: plainText,
      createdAt: timeOf(timestamps ?? null),
      author: { name, authorTitle: title, imageSrc: headshot },
      ...(reply && 'richText' in reply && { richText: reply.richText as RichText }),
    },
  ];
};

/** Undefined without a question text or a submitter. */
export const toAskVelorThread = (
  item: AskVelorFeedItemFragment | AskVelorFullQuestionFragment | null,
): AskVelorThread | undefined => {
  // Empty strings count as absent here, while an absent questionId is accepted and becomes an
  // empty string.
  if (!item?.question || !item.submitter) return undefined;
  const { questionId, question, submitter, timestamps, replies } = item;
  return {
    questionId: questionId ?? '',
    question,
    createdAt: timeOf(timestamps),
    submitter,
    replies: (replies ?? []).flatMap(toReply),
  };
};
