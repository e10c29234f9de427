import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useOnLayoutMeasurements } from '../../../core/hooks/useOnLayoutMeasurements';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { ContentImage } from '../../../design/server/ContentImage';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Carousel } from '../../../design/widgets/carousel/Carousel';
import type { SnapCarouselHandle } from '../../../design/widgets/carousel/SnapCarousel';
import type { WithdrawalFlowQuery } from '../../../graphql/generated/operations';
import { openLink } from '../../../navigation/openLink';

type Tutorial = NonNullable<NonNullable<WithdrawalFlowQuery['withdrawalFlow']>['withdrawalTutorials']>[number];
type Card = NonNullable<Tutorial['screens']>[number];

const SCREEN = { current_screen: 'withdrawal/source' };

export const WithdrawalTutorialCarouselCard = ({ item }: { item: Card }) => {
  const dispatch = useDispatch();
  const { header, subheader, faqLink, imageURL } = item;
  return (
    <View style={styles.card}>
      {imageURL && <ContentImage source={{ uri: imageURL }} resizeMode="cover" style={styles.picture} />}
      <Spacer.V spacing={6} />
      <VelorText.Heading3>{header}</VelorText.Heading3>
      <Spacer.V spacing={2} />
      <VelorText.BodyOne color="text.secondary">
        {subheader}
        {faqLink && (
          <>
            {' '}
            <VelorUnderline onPress={() => void dispatch(openLink(faqLink))}>Learn More</VelorUnderline>
          </>
        )}
      </VelorText.BodyOne>
    </View>
  );
};

const TutorialCarousel = ({ tutorial, onComplete }: { tutorial: Tutorial; onComplete: () => void }) => {
  const trackEvent = useTrackEvent();
  const carousel = useRef<SnapCarouselHandle>(null);
  const [{ width }, onLayout] = useOnLayoutMeasurements();
  const cards = tutorial.screens ?? [];
  const onContinue = () => {
    const index = carousel.current?.currentIndex ?? 0;
    if (index < cards.length - 1) {
      void trackEvent('viewed-withdrawal-tutorial', { ...SCREEN, tutorial_screen: index + 1 });
      carousel.current?.snapToNext();
      return;
    }
    void trackEvent('closed-withdrawal-tutorial', SCREEN);
    onComplete();
  };
  return (
    <View onLayout={onLayout}>
      {width > 0 && (
        <Carousel
          data={cards}
          renderCard={({ item }) => <WithdrawalTutorialCarouselCard item={item} />}
          carouselRef={carousel}
          overwriteWidth={width}
          showPagination
        />
      )}
      <Spacer.V spacing={3} />
      <Buttons.Primary active text={tutorial.carouselButtonText || 'Got It'} onPress={onContinue} />
    </View>
  );
};

type WithdrawalTutorialDrawerContentProps = {
  tutorial: Tutorial;
  onCompleteTutorial: () => void;
  onCloseCancel: () => void;
};

/** Shows an introduction, then the cards of the tutorial. */
export const WithdrawalTutorialDrawerContent = ({
  tutorial,
  onCompleteTutorial,
  onCloseCancel,
}: WithdrawalTutorialDrawerContentProps) => {
  const [isStarted, setIsStarted] = useState(false);
  const plain = useColor('surface.Z1');
  if (isStarted) return <TutorialCarousel tutorial={tutorial} onComplete={onCompleteTutorial} />;
  const { header, subheader, continueButtonText, cancelButtonText } = tutorial.introScreen ?? {};
  return (
    <>
      <VelorText.Heading3>{header}</VelorText.Heading3>
      <Spacer.V spacing={3} />
      <VelorText.BodyOne color="text.secondary">{subheader}</VelorText.BodyOne>
      <Spacer.V spacing={8} />
      <Buttons.Primary active text={continueButtonText || 'Continue'} onPress={() => setIsStarted(true)} />
      <Spacer.V spacing={3} />
      <Buttons.Alternate borderColor={plain} text={cancelButtonText || 'Cancel'} onPress={onCloseCancel} />
    </>
  );
};

const styles = StyleSheet.create({
  card: { flex: 1 },
  picture: { width: '100%', height: 233, borderRadius: 4 },
});
