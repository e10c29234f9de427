import { createContext, type PropsWithChildren, useContext } from 'react';

import { dateFormat } from '../../../core/format/dateFormat';
import type { ContentQuery } from '../../../graphql/generated/operations';
import { useShareContent } from './useShareContent';

type Content = NonNullable<ContentQuery['content']>;
export type Article = Extract<Content, { __typename: 'Article' }>;
type FullPost = NonNullable<NonNullable<Article['post']>['full']>;

/** An article as the service has it. */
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
  /** How long ago, in words. */
  publishedAt: string;
  onSharePress?: () => void;
  cta?: NonNullable<NonNullable<Article['meta']>['native']>['cta'];
  /** Of a video: whether its text lies over it from the start. */
  showArticleDrawerOnInitialOpen?: boolean;
};

const UniversalContentContext = createContext<UniversalContent | null>(null);

export const useUniversalContentContext = () => useContext(UniversalContentContext);

/** A story wins over a film, and a film over what there is to read. Nothing where there is none of them. */
const kindOf = ({ storyUrl, videoUrl, body }: ContentValues): UniversalContent['contentType'] | undefined => {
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
