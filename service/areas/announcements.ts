import type { FeatureAnnouncementType } from '../../src/graphql/generated/schema.ts';
import { area } from '../area.ts';
import { lastPayment, treasuryLaunch, treasuryPayment } from '../content/announcements.ts';
import { monthlySummary, rebalance } from '../content/yieldboxAnnouncements.ts';
import { type Context, ownAccount, signedIn } from '../context.ts';
import { color, goTo, image, pictureOf } from '../ui.ts';
import { DAY } from '../world/calendar.ts';
import { findStrategy } from '../world/catalogue.ts';
import { longDate } from '../world/wording.ts';

/** Days between two prompts to enable notifications. */
const PAUSE = 7;

/** Prompts only demo investors meant for it, because the prompt covers the home page. */
const isInvited = (context: Context, { isEnabled, ignoreDaysBetweenPopups }: InvitationInput) => {
  const { userId, invitedToPush = 0 } = signedIn(context);
  const isDue = ignoreDaysBetweenPopups || context.world.now - invitedToPush >= PAUSE * DAY;
  return userId.startsWith('otis') && !isEnabled && isDue;
};

type InvitationInput = { isEnabled: boolean; ignoreDaysBetweenPopups?: boolean | null };

/** Announcements that the app requests by type. */
const announcedByType: Partial<Record<FeatureAnnouncementType, (context: Context) => object | undefined>> = {
  TREASURY_DIVIDEND_PAYMENT: treasuryPayment,
  TREASURY_GTM: () => treasuryLaunch,
  YIELDBOX_MONTHLY_SUMMARY: monthlySummary,
  YIELDBOX_REBALANCE: rebalance,
};

export const announcements = area({
  resolvers: {
    Query: {
      featureAnnouncement: (_, { type }, context) => {
        const props = type && announcedByType[type]?.(context);
        return props ? { id: `${type}:${signedIn(context).userId}`, announcementId: type, type, props } : null;
      },
      appOpenExperience: () => ({}),
      distributionModalContent: (_, { accountId }, context) => {
        const payment = lastPayment(context, [ownAccount(context, accountId)]);
        const strategy = payment && findStrategy(payment.from);
        return strategy
          ? {
              strategyKey: strategy.key,
              distributionEyebrowString: strategy.name,
              distributionAmount: payment.amount,
              distributionHeadline: 'You were paid',
              distributionSubtitle: `Invested again on ${longDate(payment.created)}`,
              ctaText: 'See the strategy',
              ctaAction: goTo('Strategy', { strategyKey: strategy.key }),
              backgroundImageAsset: image(pictureOf.backdrop('waves')),
              theme: color({ light: '#26367A', dark: '#CED9F6' }),
            }
          : null;
      },
    },
    UserSettingsResponse: {
      enablePushNotificationDrawer: (_, input, context) =>
        isInvited(context, input)
          ? {
              id: 'push-invitation',
              title: 'Know when your money moves',
              body: 'We tell you when a deposit is invested and when you are paid. Nothing else, unless you ask for it.',
              primaryAction: { label: 'Turn on notifications' },
              secondaryAction: { label: 'Not now' },
            }
          : null,
    },
    Mutation: {
      updateDeviceNotificationStatus: (_, { isShowingPopup }, context) => {
        if (isShowingPopup) signedIn(context).invitedToPush = context.world.now;
        return true;
      },
    },
  },
});
