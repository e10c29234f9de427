/*
 * Builds the Inbox as a single list: news link, notification cards, questions and filter pills
 * form the header, and portfolio updates are the rows. A feature flag removes the questions and
 * changes the pill in the title bar. Until the cards and questions have answered, the list shows
 * only its loading state under the news link. Refreshing is started once for the whole screen,
 * above both header and body.
 */
import { StyleSheet, View } from 'react-native';

import { HIDE_MIVO } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Page } from '../../../design/widgets/page/Page';
import { useAskVelorFeedQuery } from '../../../graphql/generated/operations';
import { useContentOnHome } from '../../Announcements/shared/contentOnHome';
import { ContactUsPill } from '../../Support/shared/ContactUsPill';
import { Feed } from '../feeds/Feed';
import { FilterPillBar } from '../feeds/FilterPillBar';
import { usePortfolioUpdates } from '../feeds/usePortfolioUpdates';
import { FEED } from '../questions/feed.data';
import { MivoSwiper } from '../questions/MivoSwiper';
import { AskVelorPill } from '../shared/AskVelorPill';
import { useGoToNewsScreen, useGoToPortfolioUpdatesScreen } from '../shared/navigation';
import { ContentCarousel } from './ContentCarousel';
import { SwiperHeader } from './SwiperHeader';
import { useRefreshInbox } from './useRefreshInbox';

/**
 * Shared by the feed and both links, so that everything opened from here reports the same origin.
 */
const entryPoint = 'inbox_screen';

/**
 * The flag swaps the pill for asking questions for a contact pill, in step with the body, which
 * then leaves out the question swiper.
 */
const InboxHeader = ({ title = 'Inbox' }) => {
  const hidesQuestions = useFeatureFlag(HIDE_MIVO, false);
  return (
    <>
      <Row.SpaceBetween style={styles.header}>
        <VelorText.Heading2>{title}</VelorText.Heading2>
        {hidesQuestions ? <ContactUsPill /> : <AskVelorPill text="Ask Velor" />}
      </Row.SpaceBetween>
      <Divider />
    </>
  );
};

const News = () => {
  const openNews = useGoToNewsScreen({ entryPoint });
  return (
    <View style={styles.news}>
      <SwiperHeader title="News" ctaLabel="View All" onPress={openNews} />
    </View>
  );
};

/** True until the height of everything above the updates is known: otherwise it would push them down. */
const useIsTopMissing = (hidesQuestions: boolean) => {
  const cards = useContentOnHome();
  // With the flag on, the query is skipped and does not report loading, so it cannot hold the page
  // back.
  const questions = useAskVelorFeedQuery({ variables: FEED, skip: hidesQuestions });
  // Only a first load counts. A refetch with data present, or a query that failed, gives false, so
  // neither blanks the page or blocks the updates.
  return [cards, questions].some(({ data, loading }) => loading && !data);
};

const InboxBody = () => {
  const hidesQuestions = useFeatureFlag(HIDE_MIVO, false);
  const isTopMissing = useIsTopMissing(hidesQuestions);
  const openUpdates = useGoToPortfolioUpdatesScreen({ entryPoint });
  // The ref is left out on purpose of the props for the list. Without it, the scroll to the top on
  // a filter change does nothing. With it, each press on a pill would move the page up past the
  // cards, away from the pills.
  const { filters, selectedId, onFilterChange, feedRef: _, ...feed } = usePortfolioUpdates();
  // The updates hook has already run above, so its request goes out while the top is still
  // loading. The news link is the same in both headers and keeps its place.
  if (isTopMissing) return <Feed entryPoint={entryPoint} header={<News />} isLoading />;
  return (
    // One list for the whole page, with everything above the updates as its header: a list inside a scroll view renders
    // all its rows.
    <Feed
      {...feed}
      entryPoint={entryPoint}
      header={
        <>
          <News />
          <ContentCarousel />
          <Spacer.V spacing={6} />
          {!hidesQuestions && <MivoSwiper />}
          <View style={styles.updates}>
            <SwiperHeader title="Portfolio Updates" ctaLabel="View All" onPress={openUpdates} />
          </View>
          <FilterPillBar filters={filters} selectedId={selectedId} onFilterChange={onFilterChange} />
        </>
      }
    />
  );
};

export const InboxScreen = () => {
  useRefreshInbox();
  return <Page noScroll Header={<InboxHeader />} Body={<InboxBody />} />;
};

const styles = StyleSheet.create({
  header: { padding: 20, alignItems: 'flex-end' },
  news: { paddingHorizontal: 20, marginTop: 12 },
  updates: { paddingHorizontal: 20, paddingVertical: 16 },
});
