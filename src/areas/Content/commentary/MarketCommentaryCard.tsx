import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { useColor } from '../../../design/foundations/theme/colors';
import { useAnimatedArrival } from '../../../design/widgets/animations/useAnimatedArrival';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';
import { useRegisterRefreshableComponent } from '../../../design/widgets/page/refreshContext';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { AuthorRowSkeleton } from './AuthorRow';
import { CommentaryBody } from './CommentaryBody';
import { Header } from './Header';
import { MarketSummaryEmptyState } from './MarketSummaryEmptyState';
import { COMMENTARY_HEIGHT } from './measures';

export const DailyMarketSummary = graphql(`
  query DailyMarketSummary {
    dailyMarketSummary {
      commentary {
        _CACHE_ID
        title
        summary {
          ...RichText_ContentfulRichTextFragment
        }
        publishedAt
      }
      emptyState {
        mainText
        additionalText
        reason
      }
      ...DailyMarketSummary_InfoDrawer
    }
  }
`);

const MarketCommentarySkeleton = () => (
  <View style={styles.skeleton}>
    {[216, 258, 182].map((width) => (
      <LoaderBox key={width} animated style={{ width, maxWidth: '100%', height: 16, marginBottom: 12 }} />
    ))}
    <Spacer.V spacing={17} />
    <AuthorRowSkeleton />
  </View>
);

type MarketCommentaryCardProps = { isFocused?: boolean; withBottomSpacer?: boolean };

export const MarketCommentaryCard = ({ isFocused = false, withBottomSpacer = false }: MarketCommentaryCardProps) => {
  const { data, loading, refetch } = useQuery(DailyMarketSummary);
  const borderColor = useColor('surface.divider');
  useRegisterRefreshableComponent('daily-market-commentary', refetch);
  const refresh = useEffectEvent(() => void logFailure(refetch(), 'The commentary could not be refreshed'));
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);

  const summary = data?.dailyMarketSummary;
  useAnimatedArrival(Boolean(summary));
  if (!summary && !loading) return null;
  const { emptyState, commentary } = summary ?? {};
  return (
    <FullStoryView name="cockpit-home-market-commentary" style={styles.card}>
      <Header infoDrawer={summary} />
      <Spacer.V spacing={4} />
      <View style={[styles.box, { borderColor }]}>
        {emptyState ? (
          <MarketSummaryEmptyState {...emptyState} />
        ) : commentary ? (
          <CommentaryBody richText={commentary.summary} datePublished={commentary.publishedAt} />
        ) : (
          !summary && <MarketCommentarySkeleton />
        )}
      </View>
      {withBottomSpacer && <Spacer.V spacing={8} />}
    </FullStoryView>
  );
};

const styles = StyleSheet.create({
  card: { width: '100%' },
  // Minimum height, so that the content below doesn't move when the text or an error replaces the skeleton.
  box: { minHeight: COMMENTARY_HEIGHT, justifyContent: 'center', borderWidth: 1, borderRadius: 8 },
  skeleton: { padding: 20 },
});
