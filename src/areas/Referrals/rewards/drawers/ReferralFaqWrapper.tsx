import { type ReactNode, useEffect } from 'react';

import type { Properties } from '../../../../core/analytics/AnalyticsClient';
import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import type { DrawerControls } from '../../../../sdui/globalDrawer/registry';

export type ExplanationProps = DrawerControls & {
  title?: string;
  analyticsEvent?: { eventName: string; properties?: Properties | null } | null;
};

/** Drawer with an explanation and a "Got it" button. */
export const GotItDrawer = ({
  show,
  onDismiss,
  title,
  children,
}: DrawerControls & { title?: string; children: ReactNode }) => (
  <Drawer show={show} onDismiss={onDismiss} title={title}>
    <Spacer.V spacing={4} />
    {children}
    <Spacer.V spacing={8} />
    <Buttons.Primary active text="Got it" onPress={onDismiss} />
  </Drawer>
);

export const ReferralFaqWrapper = ({ analyticsEvent, ...drawer }: ExplanationProps & { children: ReactNode }) => {
  const trackEvent = useTrackEvent();
  useEffect(() => {
    void trackEvent(analyticsEvent?.eventName ?? 'referral-faq-click', analyticsEvent?.properties ?? {});
  }, [analyticsEvent, trackEvent]);
  return <GotItDrawer {...drawer} />;
};
