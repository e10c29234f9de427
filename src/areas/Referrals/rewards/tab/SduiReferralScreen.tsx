/*
 * Loads the promotion and passes its parts to the header, the explanation and the questions. The
 * service supplies the content, while the order of the sections is fixed here. All hooks run
 * before the early returns, so the badge, the tracking and the refresh also work while there is
 * nothing to show.
 */
import { useEffect } from 'react';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { logFailure } from '../../../../core/store/logFailure';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { type ReferralScreenQuery, useReferralScreenQuery } from '../../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../../navigation/useRefreshOnReturn';
import { ReferralsShareButton } from '../../shared/ShareButton';
import { ShareVelorEntryPoints } from '../../shared/sharing';
import { FAQ } from './FAQ';
import { HeaderSection } from './HeaderSection';
import { HowItWorks } from './HowItWorks';
import { useRewardTabBadge } from './useRewardTabBadge';

type Screen = NonNullable<ReferralScreenQuery['referralScreen']>;

/** Tracks an event that the service defines, once for each distinct event. */
const useServerEvent = (event: Screen['analyticsEvent']) => {
  const trackEvent = useTrackEvent();
  // A refetch can bring an equal event in a new object. Comparing text instead of identity keeps
  // the effect from tracking it again.
  const serialized = event ? JSON.stringify(event) : undefined;
  useEffect(() => {
    if (!serialized) return;
    // Reading the event back from the text lets the effect depend on the text alone, not on the
    // object.
    const { eventName, properties } = JSON.parse(serialized);
    void trackEvent(eventName, properties ?? {});
  }, [serialized, trackEvent]);
};

/** The running promotion, as the service describes it. */
export const SduiReferralScreen = () => {
  // The option makes loading true again during a refetch, so "Try Again" replaces the message with
  // the spinner.
  const { data, loading, refetch } = useReferralScreenQuery({ notifyOnNetworkStatusChange: true });
  const screen = data?.referralScreen;
  useRewardTabBadge();
  useServerEvent(screen?.analyticsEvent ?? null);
  // A tab never unmounts, so a failure would stay until the app restarts.
  useRefreshOnReturn(() => !screen && !loading && refetch());
  // Tests the content and not an error, so an answer without a screen also gets the retry button.
  // A screen that is already there stays visible during a refetch.
  if (!screen) {
    if (loading) return <Spinner flex={1} />;
    return (
      <>
        <Spacer.V spacing={6} />
        <VelorText.SubtitleOne>
          Sorry, there was an error fetching this information. Please try again.
        </VelorText.SubtitleOne>
        <Spacer.V spacing={3} />
        <Buttons.Link text="Try Again" onPress={() => void logFailure(refetch())} />
      </>
    );
  }
  // Missing details or questions become empty lists, so the other sections still appear.
  return (
    <>
      <HeaderSection {...screen.header} />
      <Spacer.V spacing={6} />
      <ReferralsShareButton text="Share and Earn More" entryPoint={ShareVelorEntryPoints.DASHBOARD} />
      <Divider verticalSpacing={8} />
      <HowItWorks items={screen.details?.descriptionItems ?? []} />
      <Spacer.V spacing={8} />
      <FAQ items={screen.faq?.faqItems ?? []} />
      <Spacer.V spacing={6} />
    </>
  );
};
