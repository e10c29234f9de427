/*
 * Turns the raw fields of a content item into what the viewers read: it settles the kind of
 * content, puts the publication date into words and adds the share action. The provider derives
 * all this from `value`, and viewers take it through `useUniversalContentContext`. They get null
 * outside of a provider and also when the item has nothing to show, so each reader has to handle
 * null.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';

import { dateFormat } from '../../../core/format/dateFormat';
import type { ContentQuery } from '../../../graphql/generated/operations';
import { useShareContent } from './useShareContent';

/**
 * The query can return null at several levels; these aliases strip it, so that fields can be
 * picked below.
 */
type Content = NonNullable<ContentQuery['content']>;
export type Article = Extract<Content, { __typename: 'Article' }>;
type FullPost = NonNullable<NonNullable<Article['post']>['full']>;

/** Article fields from the service. */
type ContentValues = Pick<
  Article,
  'contentId' | 'shareData' | 'meta' | 'organizationIdentifier' | 'strategyIdentifier'
> &
  Pick<FullPost, 'title' | 'body' | 'hero' | 'category' | 'videoUrl' | 'storyUrl'> & {
    publishedAt?: string | null;
    entryPoint: string;
  };

type UniversalContent = Omit<ContentValues, 'publishedAt'> & {
  contentType: 'story' | 'video' | 'article';
  /** Time since the publication, in words. */
  publishedAt: string;
  onSharePress?: () => void;
  cta?: NonNullable<NonNullable<Article['meta']>['native']>['cta'];
  /** For videos: opens the article over the video without a press. */
  showArticleDrawerOnInitialOpen?: boolean;
};

const UniversalContentContext = createContext<UniversalContent | null>(null);

export const useUniversalContentContext = () => useContext(UniversalContentContext);

/** A story takes priority over a video, and a video over an article. Undefined without any of them. */
const kindOf = ({ storyUrl, videoUrl, body }: ContentValues): UniversalContent['contentType'] | undefined => {
  // Empty strings count as missing: with an empty `storyUrl`, but a `videoUrl` and a `body`, the
  // item is a video.
  if (storyUrl) return 'story';
  if (videoUrl) return 'video';
  return body ? 'article' : undefined;
};

export const UniversalContentContextProvider = ({ value, children }: PropsWithChildren<{ value: ContentValues }>) => {
  const { contentId, title, shareData, strategyIdentifier, organizationIdentifier, entryPoint, meta } = value;
  const onSharePress = useShareContent({
    universalContentId: contentId,
    message: title ?? '',
    shareData,
    strategyKey: strategyIdentifier?.strategyKey,
    entryPoint,
    velorOrganization: organizationIdentifier?.velorOrganization,
  });
  const contentType = kindOf(value);
  // `value` is spread first, so that the worded `publishedAt` replaces the raw one. Spreading
  // `false` adds nothing, so `showArticleDrawerOnInitialOpen` is set for videos only.
  const content = contentType && {
    ...value,
    contentType,
    publishedAt: value.publishedAt ? dateFormat.readableDurationSince(value.publishedAt) : 'DRAFT (NOT PUBLISHED)',
    onSharePress,
    cta: meta?.native?.cta,
    ...(contentType === 'video' && {
      showArticleDrawerOnInitialOpen: Boolean(meta?.native?.display?.showArticleViewFirst),
    }),
  };
  return <UniversalContentContext value={content ?? null}>{children}</UniversalContentContext>;
};
