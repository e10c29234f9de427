/*
 * Fetches a feed for the strategy and shows it as a list inside the separator container. The
 * container is part of the result, so a feed that is empty or has failed removes the whole
 * section, separator and title included. A failure is logged, an empty feed is not.
 */
import { useEffect } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../../design/foundations/layout/SectionSeparator';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { type UiStrategySectionRecentContentFieldsFragment, useFeedQuery } from '../../../graphql/generated/operations';
import { FeedList } from '../../Content/shared/feed/FeedList';
import { toFeedItems } from '../../Content/shared/feed/toFeedItems';
import { SectionLink } from '../shared/SectionLink';
import SectionTitleRow from '../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';

/**
 * Height reserved for one article: a limit of 3 gives a spinner of 510, and a missing limit gives
 * 170.
 */
const MIN_CARD_HEIGHT = 170;

type Props = { section: UiStrategySectionRecentContentFieldsFragment; sectionContainerProps: SectionContainerProps };

/** Latest articles about a strategy. */
export const UiStrategySectionRecentContent = ({ section, sectionContainerProps }: Props) => {
  const { title, headerCta, contentItemLimit } = section;
  const { strategyKey } = useStrategyScreenContext();
  const { data, loading, error } = useFeedQuery({ variables: { limit: contentItemLimit, strategyKey } });
  // Also true when the request ends without data and without an error.
  const hasFailed = !loading && !data;
  // Logged from an effect, so that a further render with the same failure doesn't log it again.
  useEffect(() => {
    if (hasFailed) generalLogger.error('Strategy ContentFeed unable to fetch content', error, strategyKey);
  }, [hasFailed, error, strategyKey]);

  // Nearly as high as the articles that replace it.
  if (loading && !data) return <Spinner height={(contentItemLimit ?? 1) * MIN_CARD_HEIGHT} />;
  const content = data?.feed?.content;
  if (hasFailed || !content?.length) return null;
  const cta = headerCta && <SectionLink text={headerCta.text} uiAction={headerCta.action} />;
  return (
    <SectionSeparatorContainer {...sectionContainerProps}>
      {(title || cta) && <SectionTitleRow title={title} cta={cta} />}
      <FeedList content={toFeedItems(content)} entryPoint="strategy_screen" />
    </SectionSeparatorContainer>
  );
};
