import { accountsOf, type Context } from '../context.ts';
import { custom, goTo, image, openDrawer, openLink as openWebPage, pictureOf } from '../ui.ts';
import { comparedFunds } from '../world/cashFunds.ts';
import { findStrategy, TREASURY_YIELD } from '../world/catalogue.ts';
import type { Account, Investor } from '../world/types.ts';
import { exactDollars, percent, shortDate } from '../world/wording.ts';
import { firstFitting, type Placement } from './placements.ts';
import { meaningOfYield } from './yieldbox.ts';
import { monthlySummary, rebalance } from './yieldboxAnnouncements.ts';

const confetti = image(pictureOf.confetti);
const glyphImage = (name: string) => image(pictureOf.glyph(name), { width: 24, height: 24 });

/** Latest dividend of a strategy, or of any, in the given accounts. */
export const lastPayment = ({ world }: Context, accounts: Account[], strategy?: string) =>
  world.movements.findLast(
    ({ accountId, kind, from }) =>
      kind === 'dividend' &&
      (!strategy || from === strategy) &&
      accounts.some((account) => account.accountId === accountId),
  );

/** Announcement of the latest dividend from the Treasury strategy. */
export const treasuryPayment = (context: Context) => {
  const payment = lastPayment(context, accountsOf(context), 'velor-treasury');
  return payment && { amount: payment.amount };
};

export const treasuryLaunch = {
  subtitle:
    'Short-term government bonds, picked and renewed for you. Their income is paid every month, and stays free of state tax.',
  disclaimer:
    'The yield is that of the holdings at the last close, before fees. It changes with the market and is not guaranteed.',
  listItems: ['Backed by the US government', 'Income paid every month', 'Withdrawals on any trading day'],
  maxYieldPercentage: percent(TREASURY_YIELD),
};

const drawer = (announcementDrawerId: string, announcementDrawerProps: object) => ({
  type: 'Announcement/Drawer',
  announcementDrawerId,
  announcementDrawerProps,
});

const drawn = (content: object) => ({ type: 'Announcement/Drawer', ...content });

type Announcement = Placement & { make: (context: Context) => object };

const announcedTo = (userId: string, announcements: Announcement[]) =>
  announcements.map((announcement) => ({ ...announcement, fits: (investor: Investor) => investor.userId === userId }));

const homeDrawers = announcedTo('otis', [
  {
    // Same id as in the notification's link, so that seeing one counts for both.
    id: 'roll-otis',
    make: ({ world, investor }) => {
      const own = world.accounts.filter(({ userId }) => userId === investor?.userId);
      const rollover = world.rollovers.find(({ accountId }) => own.some((account) => account.accountId === accountId));
      return drawer('rollover-completed', { userRolloverId: rollover?.id });
    },
  },
  { id: 'treasury-launch', make: () => drawer('TREASURY_GTM', treasuryLaunch) },
  {
    id: 'treasury-income',
    make: (context) => drawer('TREASURY_DIVIDEND_PAYMENT', treasuryPayment(context) ?? {}),
  },
  {
    id: 'yieldbox-launch',
    make: ({ investor }) =>
      drawer('yieldbox-gtm', {
        title: 'Cash that finds its best place',
        subtitle:
          'Yieldbox compares three funds every day, with your taxes in mind, and moves your cash to the best one.',
        orbSubtitle: 'Taxable Equivalent',
        maxYield: percent(comparedFunds(investor!).active.yield),
        disclaimer: `${meaningOfYield(investor!)} Yields can change.`,
        primaryCta: {
          text: 'Learn more',
          action: goTo('YieldboxPromo', undefined, { analyticsEvent: { eventName: 'yieldbox-launch-learn-more' } }),
        },
        secondaryCta: { text: 'Maybe later' },
      }),
  },
  { id: 'otis-summary', make: (context) => drawer('YIELDBOX_MONTHLY_SUMMARY', monthlySummary(context)) },
  {
    id: 'year-in-income',
    make: (context) => {
      const payments = context.world.movements.filter(
        ({ kind, accountId }) =>
          kind === 'dividend' && accountsOf(context).some((account) => account.accountId === accountId),
      );
      const latest = payments.slice(-3);
      return drawn({
        category: 'Your income',
        title: 'Your government bonds have paid you in each of the last three months',
        header: {
          type: 'SdUi/MoneyDisplay',
          label: 'Total',
          money: latest.reduce((sum, { amount }) => sum + amount, 0),
          imageAsset: confetti,
        },
        body: 'Each payment was reinvested on the day it arrived.',
        footer: {
          type: 'SdUi/ValueList',
          values: Object.fromEntries(latest.map(({ created, amount }) => [shortDate(created), exactDollars(amount)])),
        },
        primaryAction: { label: 'See all payments', action: goTo('ActivityCenter') },
        secondaryAction: {
          label: 'How does it work?',
          action: openDrawer('strategy/tooltip', {
            title: 'Interest becomes income',
            content: 'Once a month we collect the interest of your bonds and buy more of them with it.',
          }),
        },
        analyticsEvent: { eventName: 'income-announcement-arrived', properties: { payments: latest.length } },
      });
    },
  },
  {
    id: 'invite-friends',
    make: () =>
      drawn({
        header: {
          type: 'SdUi/ReferralHeader',
          imageAsset: image('/images/promos/v1/promos_graphic.svg', { width: 150, height: 118 }),
          pillText: 'New',
        },
        title: { type: 'SdUi/BigAnnouncementHeadline', value: 'Invite a friend, and earn up to $10,000' },
        body: {
          type: 'SdUi/BigAnnouncementBody',
          value: 'When they invest for the first time, they get $50, and you get at least $10.',
        },
        footer: {
          type: 'SdUi/IconList',
          title: 'How it works',
          values: [
            { icon: glyphImage('share-network'), label: 'Share your link' },
            { icon: glyphImage('user-plus'), label: 'They open an account' },
            { icon: glyphImage('gift'), label: 'Both of you are paid' },
          ],
        },
        primaryAction: { label: 'Invite friends', action: goTo('Rewards') },
        secondaryAction: {
          label: 'Read the terms',
          action: openWebPage('https://velor.example/disclosures/referrals'),
        },
      }),
  },
  {
    id: 'friend-invested',
    make: () =>
      drawn({
        header: {
          type: 'SdUi/ReferralConversionHeader',
          label: 'Your friend has invested',
          imageAsset: confetti,
        },
        body: { type: 'SdUi/BigAnnouncementBody', value: 'Your reward is waiting for you.' },
        primaryAction: { label: 'See my rewards', action: goTo('Rewards') },
        secondaryAction: { label: 'Maybe later' },
      }),
  },
]);

const cashDrawers = announcedTo('ada-yieldbox', [
  { id: 'yieldbox-rebalance', make: (context) => drawer('YIELDBOX_REBALANCE', rebalance(context)) },
  { id: 'yieldbox-monthly-summary', make: (context) => drawer('YIELDBOX_MONTHLY_SUMMARY', monthlySummary(context)) },
]);

/** Launch of a strategy, shown in a modal. */
export const ventureLaunch = {
  announcementId: 'venture-launch',
  type: 'Announcement/Url',
  url: 'velorinvest://velornative/announcement/ark',
  eyebrowLabel: 'New on Velor',
  title: 'Companies before the rest of the market knows them',
  body: `${findStrategy('ark-ventures')!.name} invests in young private companies. Until now that took millions; here it takes $500.`,
  mediaUrl: '/pictures/films/venture.m3u8',
  mediaButtonLabel: 'Watch the film',
  disclosure: { label: 'Risks and disclosures', action: openWebPage('https://velor.example/disclosures/venture') },
  primaryAction: { label: 'Explore the fund', action: goTo('Strategy', { strategyKey: 'ark-ventures' }) },
  secondaryAction: { label: 'See my portfolio', action: custom('NAVIGATE_FORCE_HOME') },
};

const link = (name: string) => () => ({
  type: 'Announcement/Url',
  url: `velorinvest://velornative/announcement/${name}`,
});

const linkedAnnouncements = announcedTo('otis-links', [
  { id: 'interest-on-cash', make: link('cash') },
  { id: 'income-paid', make: link('income') },
  { id: 'venture-launch', make: () => ventureLaunch },
  { id: 'new-prices', make: link('pricing') },
  { id: 'treasury-page', make: link('treasury_gtm') },
]);

/** Rotates the linked pages by log-in, because two of them never report that they were seen. */
const rotatedByLogIn = ({ investor }: Context) => {
  const first = ((investor?.logIns || 1) - 1) % linkedAnnouncements.length;
  return [...linkedAnnouncements.slice(first), ...linkedAnnouncements.slice(0, first)];
};

/** Next unseen announcement. */
export const featureAnnouncementFor = (context: Context) => {
  const announcement = firstFitting([...homeDrawers, ...cashDrawers, ...rotatedByLogIn(context)], context);
  return announcement ? { announcementId: announcement.id, ...announcement.make(context) } : null;
};

/** Text at the top of the home page for investors who closed all accounts. */
export const permanentAnnouncementFor = ({ investor }: Context) =>
  investor?.state === 'churned'
    ? {
        permanent: {
          text: 'Welcome back: no fees for three months',
          moreInfo:
            'Open an account again by the end of the month, and we charge you nothing for the first three months.',
        },
      }
    : null;
