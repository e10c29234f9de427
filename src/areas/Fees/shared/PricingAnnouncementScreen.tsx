import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { SduiImage } from '../../../design/server/SduiImage';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { LoadingComponent } from '../../../design/widgets/loading/LoadingComponent';
import { usePricingAnnouncementQuery } from '../../../graphql/generated/operations';
import { useNavigationFocus } from '../../../navigation/hooks';
import { useInert } from '../../../platform/inert';
import { useIsMidFundingFlow } from '../../Funding/shared/useIsMidFundingFlow';
import { useFeeSummaryModal } from '../pricing/FeeSummaryModal';
import { NeedHelp } from '../pricing/NeedHelp';
import { PageCarousel } from '../pricing/PageCarousel';

type FooterProps = { showsSummary: boolean; onSummary: () => void };

const Footer = ({ showsSummary, onSummary }: FooterProps) => {
  const dispatch = useDispatch();
  // A new deposit would replace the one in progress.
  const showsDeposit = !useIsMidFundingFlow();
  if (!showsSummary && !showsDeposit) return null;
  return (
    <View style={styles.footer}>
      {showsSummary && <VDLButton variant="primary" text="View Portfolio Fee Summary" onPress={onSummary} />}
      {showsDeposit && (
        <VDLButton
          variant={showsSummary ? 'tertiary' : 'primary'}
          text="Make a Deposit"
          onPress={() => dispatch(goto('Add'))}
        />
      )}
    </View>
  );
};

/** Leaves once, and only while the page is in front: going back would also close the pages above it. */
const useLeaveWhenDue = (isDue: boolean, onExit: () => void) => {
  const isFocused = useNavigationFocus();
  const hasLeft = useRef(false);
  const leave = useEffectEvent(onExit);
  useEffect(() => {
    if (!isDue || !isFocused || hasLeft.current) return;
    hasLeft.current = true;
    leave();
  }, [isDue, isFocused]);
};

/** Announces changed fees. Closes by itself when there is nothing to announce. */
export const PricingAnnouncementScreen = ({ onExit }: { onExit: () => void }) => {
  const dispatch = useDispatch();
  const { data, loading } = usePricingAnnouncementQuery({ fetchPolicy: 'network-only' });
  const summary = useFeeSummaryModal();
  const inert = useInert(summary.isOpen);
  const announcement = data?.pricingAnnouncement;
  useLeaveWhenDue(!announcement && !loading, onExit);
  if (!announcement) {
    return (
      <VelorBackground>
        <LoadingComponent />
      </VelorBackground>
    );
  }

  const { headerImage, pages, faqs, showFeeSummaryCTA } = announcement;
  const close = () => {
    void dispatch(trackEvent('pricing-update-modal-close'));
    onExit();
  };
  return (
    <View style={styles.fill}>
      <View {...inert} style={styles.fill}>
        <VelorBackground>
          <View style={styles.bar}>
            <Buttons.Icon icon="Close" hitSlop={12} iconWidth={20} iconHeight={20} onPress={close} />
            <NeedHelp faqs={faqs} />
          </View>
          {headerImage && (
            <View style={styles.picture}>
              <SduiImage imageAsset={headerImage} resizeMode="cover" style={styles.image} />
            </View>
          )}
          <PageCarousel pages={pages ?? []} />
          <Footer showsSummary={Boolean(showFeeSummaryCTA)} onSummary={() => summary.open()} />
        </VelorBackground>
      </View>
      {summary.render()}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  picture: { height: 140, overflow: 'hidden' },
  image: { width: '100%', height: 140 },
  footer: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 12, gap: 4 },
});
