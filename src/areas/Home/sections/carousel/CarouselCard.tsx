import type { HomeScreenCarouselItemFieldsFragment } from '../../../../graphql/generated/operations';
import { type SectionRegistry, ServerSection } from '../../../../sdui/sections/ServerSection';
import { ActionCarouselCard } from './ActionCarouselCard';
import { AnnouncementCarouselCard } from './AnnouncementCarouselCard';
import { CrashCourseCarouselCard } from './CrashCourseCarouselCard';

type CarouselCardProps = { index: number; carouselItem: HomeScreenCarouselItemFieldsFragment };

const cards: SectionRegistry<HomeScreenCarouselItemFieldsFragment, { index: number }> = {
  CrashCourseHomeScreenCarouselItem: ({
    section: { title, chapterName, backgroundImage, backgroundOverlay },
    index,
  }) => (
    <CrashCourseCarouselCard
      title={title}
      chapterId={chapterName}
      backgroundImage={backgroundImage}
      backgroundOverlay={backgroundOverlay}
      analyticsProperties={{ title, index }}
    />
  ),
  ActionHomeScreenCarouselItem: ({ section }) => <ActionCarouselCard {...section} />,
  AnnouncementHomeScreenCarouselItem: ({ section }) => <AnnouncementCarouselCard {...section} />,
};

export const CarouselCard = ({ index, carouselItem }: CarouselCardProps) => (
  <ServerSection
    section={carouselItem}
    registry={cards}
    shared={{ index }}
    unknownMessage={`Received unsupported section type: __typename:${carouselItem.__typename}`}
  />
);
