import type { UiAction } from '../../../../sdui/uiAction/types';
import type { ArticleFeedItem, FeedListItem } from './previewContext';

type Text = string | null;

interface Preview {
  title?: Text;
  subtitle?: Text;
  hero?: Text;
  category?: Text;
  eyebrowLabel?: Text;
  hasVideo?: boolean | null;
  action?: UiAction | null;
}

/** Fields that the feed queries select. Each kind of content has some of them. */
interface QueriedContent extends Pick<
  ArticleFeedItem,
  'strategyIdentifier' | 'authorIdentifier' | 'franchiseIdentifier'
> {
  __typename?: string;
  contentId?: string;
  timestamps?: { publishedAt?: Text } | null;
  post?: { preview?: Preview | null } | null;
  preview?: Preview | null;
}

/** Converts articles and recaps to feed items. Skips content without a preview. */
export const toFeedItems = (content?: readonly (QueriedContent | null)[] | null): FeedListItem[] =>
  (content ?? []).flatMap((item): FeedListItem[] => {
    const preview = item?.__typename === 'PortfolioRecap' ? item.preview : item?.post?.preview;
    if (!item || !preview) return [];
    const { contentId: universalContentId = '', strategyIdentifier, authorIdentifier, franchiseIdentifier } = item;
    const { hero: imageURI, ...texts } = preview;
    if (item.__typename === 'PortfolioRecap')
      return [{ ...texts, cardType: 'portfolio-recap', universalContentId, imageURI }];
    return [
      {
        ...texts,
        cardType: 'article',
        universalContentId,
        imageURI,
        strategyIdentifier,
        authorIdentifier,
        franchiseIdentifier,
        date: item.timestamps?.publishedAt,
      },
    ];
  });
