import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { SduiImage } from '../../../design/server/SduiImage';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Carousel } from '../../../design/widgets/carousel/Carousel';
import type { SnapCarouselHandle } from '../../../design/widgets/carousel/SnapCarousel';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { ShareButton } from '../../Referrals/shared/ShareButton';
import { levelfillShareMessage, useYieldboxBranchOptions } from '../../Referrals/shared/shareTexts';
import { ShareVelorEntryPoints } from '../../Referrals/shared/sharing';
import { levelfills } from './levelfills';
import type { LevelfillFlow } from './levelfillsState';
import { LoadingScreen } from './LoadingScreen';
import { useScreenCopy } from './useScreenCopy';

type Copy = NonNullable<LevelfillFlow['screenCopy']>[number];
type Card = NonNullable<Copy['carousel']>[number];

const GUTTERS = 40;

const renderCard = ({ item: { img, title, subtitle } }: { item: Card; index: number }) => (
  <View style={styles.card}>
    <SduiImage imageAsset={img} width={180} height={180} style={styles.picture} />
    <Spacer.V spacing={8} />
    <VelorText.Heading2 centered>{title}</VelorText.Heading2>
    <Spacer.V spacing={2} />
    <VelorText.BodyOne centered color="text.secondary">
      {subtitle}
    </VelorText.BodyOne>
  </View>
);

const ShareLevelfills = () => (
  <ShareButton
    text="Share"
    buttonType="text"
    entryPoint={ShareVelorEntryPoints.LEVELFILL_INTERSTITIAL}
    shareMessage={levelfillShareMessage}
    branchOptions={useYieldboxBranchOptions()}
  />
);

const Introduction = ({ cards }: { cards: Card[] }) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const { width } = useWindowDimensions();
  const carousel = useRef<SnapCarouselHandle>(null);
  const [text, setText] = useState('Next');
  const last = cards.length - 1;

  const handleContinue = () => {
    const index = carousel.current?.currentIndex ?? last;
    if (index < last) {
      void trackEvent(`levelfills-get-start-${index + 1}`);
      carousel.current?.snapToNext();
      return;
    }
    void trackEvent('levelfills-get-started-tap');
    dispatch(levelfills.next());
  };

  return (
    <PageContainer name="Levelfills/Interstitial">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.ConnectedBackRow CTA={<ShareLevelfills />} />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <Carousel
            data={cards}
            renderCard={renderCard}
            overwriteWidth={width - GUTTERS}
            showPagination
            carouselRef={carousel}
            carouselProps={{
              takesFocus: true,
              onSnapToItem: (index) => setText(index === last ? 'Get Started' : 'Next'),
            }}
          />
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <Spacer.V spacing={4} />
          <VDLButton variant="primary" text={text} onPress={handleContinue} />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};

/** Explains in a few cards what a Levelfill is. */
export const Interstitial = () => {
  const isLoading = useSelector((state) => levelfills.getLoading(state));
  const cards = useScreenCopy('levelfillInterstitial')?.carousel;
  if (isLoading) return <LoadingScreen />;
  return cards && <Introduction cards={cards} />;
};

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 180, height: 180, borderRadius: 12 },
});
