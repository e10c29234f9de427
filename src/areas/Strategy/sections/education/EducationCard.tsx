/*
 * Draws one lesson as a card with its hero image in the background and up to four lines of title,
 * and opens the lesson's content when pressed.
 */
import { View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { BaseNotificationCard } from '../../../../sdui/cards/NotificationCard';
import { NO_SHADE, STRONG_SHADE } from '../../../../sdui/cards/scrim.data';
import { useGoToUniversalContent } from '../../../Content/shared/navigation';
import { getOptimizedImageURI } from '../../../Content/shared/optimizedImage';

/**
 * Kept outside the component so that renders share one array.
 */
const shades = [NO_SHADE, STRONG_SHADE] as const;

type EducationCardProps = { contentId: string; title?: string | null; hero?: string | null };

export const EducationCard = ({ contentId, title, hero }: EducationCardProps) => {
  // The entry point tells the content navigation that the lesson was opened from the strategy
  // screen.
  const open = useGoToUniversalContent({ universalContentId: contentId, entryPoint: 'strategy_screen' });
  return (
    <BaseNotificationCard
      cardBackgroundImage={getOptimizedImageURI({ uri: hero ?? '', width: 125, fit: 'fill', quality: 90 })}
      scrimBottomColors={shades}
      onPress={open}
    >
      <View />
      <VelorText.SubtitleTwo color="text.onMedia" numberOfLines={4}>
        {title}
      </VelorText.SubtitleTwo>
    </BaseNotificationCard>
  );
};
