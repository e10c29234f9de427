import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { HomeCarousel } from './carousel/HomeCarousel';
import { SectionButton } from './SectionButton';
import { SectionTitle } from './SectionTitle';
import { contentOf, type SectionProps } from './types';
import { useFirstAccountActivity } from './useFirstAccountActivity';

export const UiHomeScreenPartners = ({ section }: SectionProps<'UiHomeScreenPartners'>) => {
  const { title, subtitle, carouselItems, action } = contentOf(section, section.data?.v1);
  const { hasActivity } = useFirstAccountActivity();
  return (
    <>
      <VelorPadded horizontalOnly useFlex={false}>
        <SectionTitle title={title} subtitle={subtitle} />
        <Spacer.V spacing={4} />
      </VelorPadded>
      <HomeCarousel carouselItems={carouselItems} />
      {!hasActivity && <SectionButton button={action} />}
    </>
  );
};
