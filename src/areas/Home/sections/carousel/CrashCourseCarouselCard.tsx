import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { VelorText } from '../../../../design/foundations/text/Text';
import { LabelledImage } from '../../../../design/widgets/basics/LabelledImage';
import { useGoToMagicMomentChapter, useMagicMomentChapter } from '../../../VideoTour/shared/chapters';
import { BaseCarouselCard, type BaseCarouselCardProps } from './BaseCarouselCard';

type CrashCourseCarouselCardProps = Omit<BaseCarouselCardProps, 'onPress' | 'style'> & {
  title: string | null;
  chapterId: string | null;
  analyticsProperties: { title: string | null; index: number };
};

/** A chapter of the guided tour. */
export const CrashCourseCarouselCard = ({
  title,
  chapterId,
  analyticsProperties,
  ...card
}: CrashCourseCarouselCardProps) => {
  const { chapter } = useMagicMomentChapter(chapterId ?? '');
  const goToChapter = useGoToMagicMomentChapter();
  const trackEvent = useTrackEvent();
  if (!chapter || !chapterId) return null;
  const open = () => {
    void trackEvent('crashcoursecarousel', analyticsProperties);
    goToChapter(chapterId);
  };
  return (
    <BaseCarouselCard {...card} onPress={open}>
      {chapter.progress.status === 'completed' && (
        <LabelledImage text="Completed" style={styles.check}>
          <VelorIcon.CheckmarkCircle colorSetting="text.onMedia" />
        </LabelledImage>
      )}
      <VelorText.SubtitleOne color="text.onMedia">{title}</VelorText.SubtitleOne>
    </BaseCarouselCard>
  );
};

const styles = StyleSheet.create({ check: { position: 'absolute', top: 12, right: 12 } });
