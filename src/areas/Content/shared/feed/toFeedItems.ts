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

/** What the queries of feeds bring of any content; each kind has some of it. */
interface ServedContent extends Pick<
  ArticleFeedItem,
  'strategyIdentifier' | 'authorIdentifier' | 'franchiseIdentifier'
> {
  __typename?: string;
  contentId?: string;
  timestamps?: { publishedAt?: Text } | null;
  post?: { preview?: Preview | null } | null;
  preview?: Preview | null;
}

/** The articles and recaps among what the service found. What has no preview can't be shown. */
export const toFeedItems = (content?: readonly (ServedContent | null)[] | null): FeedListItem[] =>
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
