import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { GIFT_CARD_TERMS_URL } from '../../../../core/links';
import { useSelector } from '../../../../core/store/hooks';
import { VelorText } from '../../../../design/foundations/text/Text';
import { HorizontalBar } from '../../../../design/widgets/basics/HorizontalBar';
import { VelorLink } from '../../../../design/widgets/basics/VelorLink';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { VelorScroll } from '../../../../design/widgets/simple-page/VelorScroll';
import { GiftPage } from '../GiftPage';
import { useDashboardInfo, useReceivedGifts, useSentGifts, useUnsentGifts } from '../gifts';
import { GiftScreenHeader } from '../GiftScreenHeader';
import { useFreshGifts } from '../useFreshGifts';
import { DashboardInfo } from './DashboardInfo';
import { GiftsPreviewList } from './GiftsPreviewList';
import { UnsentGiftCardCarousel } from './UnsentGiftCardCarousel';

/**
 * Sections with gifts come first, empty ones after them. If there are only received gifts, the empty sections are
 * hidden.
 */
const Sections = () => {
  const unsent = useUnsentGifts();
  const sent = useSentGifts();
  const received = useReceivedGifts();
  const sections = [
    { key: 'unsent', count: unsent.length, element: <UnsentGiftCardCarousel gifts={unsent} /> },
    { key: 'sent', count: sent.length, element: <GiftsPreviewList gifts={sent} title="Sent gift cards" /> },
    {
      key: 'received',
      count: received.length,
      element: <GiftsPreviewList gifts={received} title="Received gift cards" />,
    },
  ];
  const filled = sections.filter(({ count }) => count > 0);
  const isReceivedOnly = filled.length === 1 && received.length > 0;
  const empty = sections.filter(({ key, count }) => count === 0 && key !== 'received' && !isReceivedOnly);
  return (
    <>
      {[...filled, ...empty].map(({ key, element }, index) => (
        <Fragment key={key}>
          {index > 0 && <HorizontalBar />}
          {element}
        </Fragment>
      ))}
      {isReceivedOnly && <HorizontalBar />}
    </>
  );
};

/** The gift cards that the investor can pass on, has sent or has received. */
export const GiftsDashboardScreen = () => {
  const { problem } = useFreshGifts();
  const isLoaded = useSelector(({ gifts }) => gifts.gifts !== null);
  const info = useDashboardInfo();
  return (
    <GiftPage>
      <GiftScreenHeader />
      <VelorScroll showsVerticalScrollIndicator={false}>
        <View>
          {isLoaded && (
            <>
              <DashboardInfo info={info} />
              <Sections />
            </>
          )}
          {!isLoaded && !problem && <Spinner height={320} />}
          {!isLoaded && problem && (
            <VelorPadded>
              <VelorText.BodyOne color="text.secondary">{problem}</VelorText.BodyOne>
            </VelorPadded>
          )}
        </View>
        <View style={styles.terms}>
          <VelorLink href={GIFT_CARD_TERMS_URL}>
            <VelorText.Caption centered>Terms &amp; Conditions</VelorText.Caption>
          </VelorLink>
        </View>
      </VelorScroll>
    </GiftPage>
  );
};

const styles = StyleSheet.create({ terms: { paddingTop: 20, paddingBottom: 32, alignItems: 'center' } });
