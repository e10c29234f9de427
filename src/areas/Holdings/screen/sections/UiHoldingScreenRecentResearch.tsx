import { useEffect } from 'react';

import { generalLogger } from '../../../../core/reporting/loggers';
import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../../../design/foundations/layout/SectionSeparator';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import {
  type UiHoldingScreenRecentResearchFieldsFragment,
  useFeedQuery,
} from '../../../../graphql/generated/operations';
import { FeedList } from '../../../Content/shared/feed/FeedList';
import { toFeedItems } from '../../../Content/shared/feed/toFeedItems';
import SectionTitleRow from '../../../Strategy/shared/SectionTitleRow';
import { useHoldingScreenContext } from '../HoldingScreenContext';

type Props = { section: UiHoldingScreenRecentResearchFieldsFragment; sectionContainerProps: SectionContainerProps };

/** Our own research about a holding. */
export const UiHoldingScreenRecentResearch = ({ section, sectionContainerProps }: Props) => {
  const { title, contentItemLimit } = section;
  const { holdingInfoId } = useHoldingScreenContext();
  const { data, loading, error } = useFeedQuery({ variables: { limit: contentItemLimit, holdingInfoId } });
  const hasFailed = !loading && !data;
  useEffect(() => {
    if (hasFailed) generalLogger.error('Holding ContentFeed unable to fetch content', error, holdingInfoId);
  }, [hasFailed, error, holdingInfoId]);

  if (loading && !data) return <Spinner height={200} />;
  const content = toFeedItems(data?.feed?.content);
  if (!content.length) return null;
  return (
    <SectionSeparatorContainer {...sectionContainerProps}>
      <SectionTitleRow title={title} />
      <Spacer.V spacing={6} />
      <FeedList content={content} entryPoint="holding_screen" />
    </SectionSeparatorContainer>
  );
};
