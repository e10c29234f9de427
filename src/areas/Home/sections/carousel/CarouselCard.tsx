import { throwErrorSafe, UnreachableCaseError } from '../../../../core/reporting/errors';
import type { HomeScreenCarouselItemFieldsFragment } from '../../../../graphql/generated/operations';
import { ActionCarouselCard } from './ActionCarouselCard';
import { AnnouncementCarouselCard } from './AnnouncementCarouselCard';
import { CrashCourseCarouselCard } from './CrashCourseCarouselCard';

type CarouselCardProps = { index: number; carouselItem: HomeScreenCarouselItemFieldsFragment };

export const CarouselCard = ({ index, carouselItem }: CarouselCardProps) => {
  switch (carouselItem.__typename) {
    case 'CrashCourseHomeScreenCarouselItem': {
      const { title, chapterName, backgroundImage, backgroundOverlay } = carouselItem;
      return (
        <CrashCourseCarouselCard
          title={title}
          chapterId={chapterName}
          backgroundImage={backgroundImage}
          backgroundOverlay={Boolean(backgroundOverlay)}
          analyticsProperties={{ title, index }}
        />
      );
    }
    case 'ActionHomeScreenCarouselItem':
      return <ActionCarouselCard {...carouselItem} />;
    case 'AnnouncementHomeScreenCarouselItem':
      return <AnnouncementCarouselCard {...carouselItem} />;
    default: {
      const { __typename } = carouselItem as { __typename: string };
      const message = `Received unsupported section type: __typename:${__typename}`;
      throwErrorSafe(new UnreachableCaseError(__typename, message));
      return null;
    }
  }
};
