import { useTrackEvent } from '../../../core/analytics/facade';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Divider } from '../../../design/widgets/basics/Divider';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { RichTextRenderer } from '../../../sdui/richText/RichTextRenderer';
import { PushToggle } from '../../Settings/shared/notifications/PushToggle';

export const DailyMarketSummary_InfoDrawerFragment = graphql(`
  fragment DailyMarketSummary_InfoDrawer on DailyMarketSummary {
    disclosures {
      _CACHE_ID
      richText {
        ...RichText_ContentfulRichTextFragment
      }
    }
    dailyPushNotificationToggle {
      id
      ...PushToggleRow_NotificationToggle
    }
  }
`);

type InfoDrawerProps = { infoDrawer: FragmentType<typeof DailyMarketSummary_InfoDrawerFragment> };

/** Explains the commentary, with a switch for its daily notification. */
export const DailyMarketSummaryInfoDrawer = ({ infoDrawer }: InfoDrawerProps) => {
  const trackEvent = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const { disclosures, dailyPushNotificationToggle } = getFragmentData(
    DailyMarketSummary_InfoDrawerFragment,
    infoDrawer,
  );
  const text = disclosures?.richText;
  if (!text && !dailyPushNotificationToggle) return null;
  const open = () => {
    void trackEvent('cockpit__daily-market-summary__info-drawer__open');
    toggle();
  };
  return (
    <>
      <PressableOpacityV2 accessibilityLabel="About Today at Velor" hitSlop={12} onPress={open}>
        <VelorIcon.InformationCircle width={20} height={20} />
      </PressableOpacityV2>
      <Drawer show={isOpen} onDismiss={toggle} label="About Today at Velor">
        {text && <RichTextRenderer richText={text} />}
        <Spacer.V spacing={8} />
        {dailyPushNotificationToggle && (
          <>
            <Divider />
            <Spacer.V spacing={2} />
            <PushToggle
              notificationToggle={dailyPushNotificationToggle}
              overrides={{ title: 'Get Daily Notifications', subLabel: '' }}
            />
            <Spacer.V spacing={2} />
            <Divider />
            <Spacer.V spacing={8} />
          </>
        )}
        <VDLButton variant="secondary" text="Close" onPress={toggle} />
        <Spacer.V spacing={4} />
      </Drawer>
    </>
  );
};
