import type { FeedQuery } from '../../../graphql/generated/operations';
import type { ArticleFeedItem } from '../../Content/shared/feed/previewContext';
import { extractToArticleCollection } from '../../Content/shared/guards';

type Served = NonNullable<NonNullable<FeedQuery['feed']>['content']>;

/** The articles among what the service found, as a feed shows them. */
export const convertFeedQueryItemToFeedListItem = (content: Served): ArticleFeedItem[] =>
  extractToArticleCollection(content).flatMap((article) => {
    const { contentId, strategyIdentifier, authorIdentifier, timestamps, post } = article;
    if (!post?.preview) return [];
    const { hero, ...preview } = post.preview;
    return [
      {
        ...preview,
        cardType: 'article',
        universalContentId: contentId,
        strategyIdentifier,
        authorIdentifier,
        date: timestamps?.publishedAt,
        imageURI: hero,
      },
    ];
  });
