/*
 * Shows the Yieldbox introduction with its yield, texts and two buttons, all taken from the
 * announcement. The view is tracked by a component that renders nothing and is mounted only for
 * the first view of the record. Each button tracks its tap and dismisses the drawer, and the
 * primary one also runs the action from the service. Without a yield there is no drawer, and an
 * error is reported instead.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { z } from 'zod';

import { useTrackTap, useTrackView } from '../../../core/analytics/contentTracking';
import { throwErrorSafe } from '../../../core/reporting/errors';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { aboveDrawerFooter, DrawerFooter } from '../../../design/widgets/drawer/DrawerFooter';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { YieldWidget } from '../../Cash/shared/yield/YieldWidget';
import { useIsFirstView } from './record';
import type { yieldboxGtmAnnouncementSchema } from './schemas';

/**
 * The view event and both tap events carry this entry point and strategy, so they can be evaluated
 * together.
 */
const entryPoint = 'gtm_splash_screen';
const strategy = 'yieldbox';

/**
 * A hook can't be called conditionally, but a component can be rendered conditionally. Mounting
 * this one is what tracks the view.
 */
const ViewTracker = () => {
  useTrackView({
    componentId: 'gtm_splash_screen_introducing_yieldbox',
    entryPoint,
    strategy,
    velorOrganization: 'Velor',
  });
  return null;
};

type YieldboxGtmProps = DrawerControls & z.infer<typeof yieldboxGtmAnnouncementSchema>;

/** Introduces Yieldbox. */
export const YieldboxGtmSplashAnnouncement = ({
  show,
  onDismiss,
  title,
  subtitle,
  orbSubtitle,
  maxYield,
  disclaimer,
  primaryCta,
  secondaryCta,
}: YieldboxGtmProps) => {
  const handleUiAction = useHandleUiAction();
  // Belongs to the announcement record, not to this mount, so the view isn't tracked again when
  // the drawer is mounted anew for the same record.
  const isFirstView = useIsFirstView();
  const trackLearnMore = useTrackTap({
    componentId: 'yieldbox_gtm_splash_learn_more',
    entryPoint,
    strategy,
    universalContentId: primaryCta.text,
  });
  const trackLater = useTrackTap({
    componentId: 'yieldbox_gtm_splash_maybe_later',
    entryPoint,
    strategy,
    universalContentId: secondaryCta.text,
  });
  // Reported in an effect, so further renders with the same missing value don't report it again.
  // An empty text counts as missing too.
  useEffect(() => {
    if (!maxYield) throwErrorSafe(new Error('missing maxYield in YieldboxGtmAnnouncement'));
  }, [maxYield]);
  const viewTracker = isFirstView && <ViewTracker />;
  // Comes after all hooks, whose number must not change between renders. The view is still tracked
  // here, although no drawer is shown.
  if (!maxYield) return viewTracker;

  // Closes the drawer after any action, external links included. GenericDrawer stays open for
  // those.
  const learnMore = () => {
    trackLearnMore();
    handleUiAction(primaryCta.action as UiAction);
    onDismiss();
  };
  const postpone = () => {
    trackLater();
    onDismiss();
  };
  return (
    <>
      {viewTracker}
      <Drawer
        show={show}
        onDismiss={onDismiss}
        label={title}
        styleOverride={styles.sheet}
        contentContainerStyleOverride={aboveDrawerFooter}
        footer={
          <DrawerFooter>
            <VelorText.BodyTwo centered color="text.secondary">
              {disclaimer}
            </VelorText.BodyTwo>
            <Spacer.V spacing={4} />
            <VDLButton variant="primary" text={primaryCta.text} onPress={learnMore} />
            <Spacer.V spacing={3} />
            <VDLButton variant="secondary" text={secondaryCta.text} onPress={postpone} />
          </DrawerFooter>
        }
      >
        <View style={styles.middle}>
          <YieldWidget yieldValue={maxYield} subtitle={orbSubtitle} />
          <Spacer.V spacing={8} />
          <VelorText.Heading1 centered>{title}</VelorText.Heading1>
          <Spacer.V spacing={4} />
          <VelorText.BodyTwo centered color="text.secondary">
            {subtitle}
          </VelorText.BodyTwo>
        </View>
      </Drawer>
    </>
  );
};

/**
 * The sheet fills at least 90 % of the height. The middle part grows into the free space, which
 * keeps the yield and the texts centered above the footer.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: '90%' },
  middle: { flexGrow: 1, justifyContent: 'center' },
});
