/*
 * Loads a piece of content by its id and shows it with the view for its GraphQL type. The screen
 * turns navigation parameters into props, UniversalContent runs the query and deals with loading
 * and failure, and ContentOfKind picks the view. Recap sections and dynamic atoms travel on as
 * props, while an article goes into a context that its views read.
 */
import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { ErrorComponent } from '../../../design/widgets/error-pages/FullScreenError';
import { LoadingComponent } from '../../../design/widgets/loading/LoadingComponent';
import { type ContentQuery, useContentQuery } from '../../../graphql/generated/operations';
import { ErrorBoundary } from '../../../navigation/boundaries/ErrorBoundary';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { DynamicContentView } from '../../../sdui/atoms/DynamicContentView';
import { BlankPage } from './BlankPage';
import { UniversalContentContextProvider } from './contentContext';
import { ContentInteractionTrackingProvider } from './ContentInteractionTrackingProvider';
import { PortfolioRecapView } from './recap/PortfolioRecapView';
import { PortfolioRecapContextProvider } from './recap/recapContext';
import { UniversalContentView } from './UniversalContentView';
import { useContentRefreshData } from './useContentRefreshData';

type Content = NonNullable<ContentQuery['content']>;
type Opening = { entryPoint: string; autoplayVideo: boolean; refetch: () => Promise<unknown> };

/**
 * Builds the feature tag for the error boundary. An article gives 'UniversalContent - Article', a
 * DynamicVUC adds its contentId, and types without a view of their own share 'UnknownView'.
 */
const featureOf = (content: Content) => {
  if (content.__typename === 'DynamicVUC') return `UniversalContent - DynamicVUC - ${content.contentId}`;
  const isKnown = content.__typename === 'PortfolioRecap' || content.__typename === 'Article';
  return `UniversalContent - ${isKnown ? content.__typename : 'UnknownView'}`;
};

const ContentOfKind = ({ content, entryPoint, autoplayVideo, refetch }: Opening & { content: Content }) => {
  if (content.__typename === 'PortfolioRecap')
    return (
      <PortfolioRecapContextProvider value={{ autoplayVideo }}>
        <PortfolioRecapView sections={content.portfolioRecapSections} refetch={refetch} />
      </PortfolioRecapContextProvider>
    );
  if (content.__typename === 'Article') {
    // The assertions on post and full hold because UniversalContent shows the error page for an
    // article without them, so that check must stay. In the value below later spreads win: fields
    // of post.full replace those of the article with the same name, and publishedAt and entryPoint
    // replace both.
    const { post, timestamps, ...article } = content;
    return (
      <UniversalContentContextProvider
        value={{ ...article, ...post!.full!, publishedAt: timestamps?.publishedAt, entryPoint }}
      >
        <UniversalContentView />
      </UniversalContentContextProvider>
    );
  }
  // Null atoms are dropped, and content without a configuration gives an empty list.
  if (content.__typename === 'DynamicVUC')
    return <DynamicContentView atoms={(content.dynamicConfig?.atoms ?? []).filter((atom) => atom !== null)} />;
  return <BlankPage />;
};

const UniversalContent = ({
  contentId,
  entryPoint,
  autoplayVideo,
}: Omit<Opening, 'refetch'> & { contentId: string }) => {
  // Without a selected account the selector's null becomes undefined, which leaves the query
  // variable unset.
  const accountId = useSelector((state) => admin.getSelectedAccountId(state)) ?? undefined;
  const { data, loading, error, refetch } = useContentQuery({ variables: { contentId, accountId } });
  useContentRefreshData({ contentId, screenName: 'Content/UniversalContent' });

  const content = data?.content;
  // Loading replaces the page only while there is no content. During a refetch the old content
  // stays mounted, and with it the state of its views.
  if (!content && loading) return <LoadingComponent />;
  // Also reached without an error, when the response holds no content. The page still gets
  // refetch, so the user can ask again.
  if (!content || (content.__typename === 'Article' && !content.post?.full))
    return <ErrorComponent error={error} refetch={refetch} />;
  // The boundary encloses the tracking provider as well, so an error thrown while that renders
  // ends in the same fallback.
  return (
    <ErrorBoundary tags={{ service: 'Content', feature: featureOf(content) }} fallback={<ErrorSimplePage />}>
      <ContentInteractionTrackingProvider
        entryPoint={entryPoint}
        contentId={contentId}
        strategyKey={content.strategyIdentifier?.strategyKey}
        velorOrganization={content.organizationIdentifier?.velorOrganization}
      >
        <ContentOfKind content={content} entryPoint={entryPoint} autoplayVideo={autoplayVideo} refetch={refetch} />
      </ContentInteractionTrackingProvider>
    </ErrorBoundary>
  );
};

/** Shows any published content by its id. */
export const UniversalContentScreen = ({ navigation }: ScreenProps<'Content/UniversalContent'>) => {
  // The fallback comes before String, which would otherwise turn an absent id into the text
  // 'undefined'.
  const contentId = String(navigation.getParam('universalContentId') ?? '');
  // The id as key remounts everything below for other content, so no state carries over from the
  // previous one.
  return (
    <UniversalContent
      key={contentId}
      contentId={contentId}
      entryPoint={navigation.getParam('entryPoint') ?? 'unknown_entry_point'}
      autoplayVideo={navigation.getParam('autoplayVideo') ?? false}
    />
  );
};
