import { VELOR_MENU } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { RecentActivitySection } from '../../../Activity/shared/recentActivity/RecentActivitySection';
import { HomeCarousel } from '../carousel/HomeCarousel';
import { SectionButton } from '../SectionButton';
import { contentOf, type SectionProps } from '../types';
import { useFirstAccountActivity } from '../useFirstAccountActivity';
import { Greeting } from './Greeting';
import { PopularInvestmentsCarousel } from './PopularInvestmentsCarousel';

export const UiHomeScreenHeader = ({ section }: SectionProps<'UiHomeScreenHeader'>) => {
  const { title, subtitle, carouselItems, popularInvestments, primaryAction } = contentOf(section, section.data?.v2);
  const hasMenu = useFeatureFlag(VELOR_MENU, false);
  const { accountId, hasActivity } = useFirstAccountActivity();
  return (
    <>
      <VelorPadded horizontalOnly useFlex={false}>
        <Greeting header={title} subheader={subtitle} />
        <Spacer.V spacing={7} />
        {hasActivity && (
          <>
            <RecentActivitySection accountId={accountId} />
            <Spacer.V spacing={7} />
          </>
        )}
        {hasMenu ? (
          <VelorText.SubtitleOne role="heading">Popular Investments</VelorText.SubtitleOne>
        ) : (
          <VelorText.SubtitleTwo role="heading">Next Up</VelorText.SubtitleTwo>
        )}
        <Spacer.V spacing={3} />
      </VelorPadded>
      {hasMenu ? (
        <PopularInvestmentsCarousel popularInvestments={popularInvestments} />
      ) : (
        <HomeCarousel carouselItems={carouselItems} />
      )}
      {!hasActivity && <SectionButton button={primaryAction} />}
    </>
  );
};
