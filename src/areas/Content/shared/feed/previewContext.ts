import { createContext, useContext } from 'react';

import type { UiAction } from '../../../../sdui/uiAction/types';

type Text = string | null;

interface BaseItem {
  universalContentId: string;
  title?: Text;
  subtitle?: Text;
  imageURI?: Text;
  hasVideo?: boolean | null;
  action?: UiAction | null;
}

export interface ArticleFeedItem extends BaseItem {
  cardType: 'article';
  /** Publication date. */
  date?: Text;
  category?: Text;
  strategyIdentifier?: { strategyKey?: Text; displayName?: Text } | null;
  authorIdentifier?: { name?: Text; headshot?: Text; title?: Text } | null;
  franchiseIdentifier?: { franchiseId?: Text; franchiseName?: Text } | null;
}

interface RecapFeedItem extends BaseItem {
  cardType: 'portfolio-recap';
  eyebrowLabel?: Text;
}

/** Content of a feed card. */
export type FeedListItem = ArticleFeedItem | RecapFeedItem;

/** The item of the current card, with the page that shows the list and the item's index. */
type PreviewValue = FeedListItem & { entryPoint: string; index: number };

const PreviewContext = createContext<PreviewValue | undefined>(undefined);

export const PreviewContextProvider = PreviewContext.Provider;
export const usePreviewContext = () => useContext(PreviewContext);
