import { accountsOf, type Context } from '../context.ts';
import { custom, goTo, image, openLink, pictureOf, richText } from '../ui.ts';
import { calendarDay, closeFrom, closeTime, DAY, daysLater, lastClosedDay } from '../world/calendar.ts';
import { strategies } from '../world/catalogue.ts';
import { positionsOf } from '../world/holdings.ts';
import { holdingsOf, isInvestedIn, performanceOf } from '../world/portfolio.ts';
import { iso } from '../world/records.ts';
import { dollars, percent, signedPercent } from '../world/wording.ts';
import { openArticle, velor } from './articles.ts';
import { promoAction } from './yieldbox.ts';

/** The recap is for investors with at least three strategies. */
export const hasRecap = ({ world, ...context }: Context) =>
  strategies.filter(({ key }) => isInvestedIn(world, accountsOf({ world, ...context }), key)).length >= 3;

const joinedAt = (context: Context) => Math.min(...accountsOf(context).map(({ opened }) => opened));

const publishedIn = (context: Context) =>
  Math.max(closeTime(lastClosedDay(context.world.begun) - 2), closeFrom(calendarDay(joinedAt(context))));

/** The period starts no earlier than the investor's first account. */
const periodOf = (context: Context) => {
  const hasBeenHere = joinedAt(context) <= daysLater(context.world.now, -30);
  return hasBeenHere
    ? { since: 'In the last month', label: 'in a month' }
    : { since: 'Since you joined', label: 'since you joined' };
};

export const recapPreview = (context: Context) => {
  const published = publishedIn(context);
  const contentId = `recap-${iso(published).slice(0, 7)}`;
  return {
    __typename: 'PortfolioRecap' as const,
    contentId,
    timestamps: { publishedAt: iso(published) },
    preview: {
      title: 'Your month at Velor',
      subtitle: 'What your strategies did, and what is next.',
      hero: pictureOf.photo('horizon'),
      eyebrowLabel: 'Portfolio Recap',
      hasVideo: true,
      action: openArticle(contentId, 'portfolio_updates_screen'),
    },
  };
};

const gains = (context: Context, keys: string[]) =>
  performanceOf(
    context.world,
    holdingsOf(
      context.world,
      accountsOf(context).map(({ accountId }) => accountId),
      keys,
    ),
    'm1',
  );

const summaries = (context: Context) => {
  const held = strategies.filter(({ key }) => isInvestedIn(context.world, accountsOf(context), key));
  const { label } = periodOf(context);
  return held.map(({ key, name, summary }) => {
    const { percent: change, dollars: gained } = gains(context, [key]);
    const largest = positionsOf(context.world, '', key)[0]?.security.name;
    return {
      strategy: { strategyKey: key, displayName: name },
      tradeInfoLabel: `${signedPercent(change)} ${label}`,
      body: {
        richText: richText(
          `${name} ${change < 0 ? 'lost' : 'earned'} ${dollars(Math.abs(gained))} for you. ${summary}`,
          ...(largest ? [`Its largest holding is ${largest}.`] : []),
        ),
      },
      readMoreAction: { text: `More about ${name}`, action: goTo('Strategy', { strategyKey: key }) },
    };
  });
};

const PROFILE_MAX_AGE = 60 * DAY;

const checklist = (context: Context) => {
  const own = new Set(accountsOf(context).map(({ accountId }) => accountId));
  const { world, investor } = context;
  const repeats = world.recurring.some(({ accountId, status }) => own.has(accountId) && status === 'active');
  const isFresh = investor?.profiles.some(({ updatedAt }) => Date.parse(updatedAt) > world.begun - PROFILE_MAX_AGE);
  return [
    { label: 'Repeat a deposit', isCompleted: repeats, action: custom('NAVIGATE_RECURRING_DEPOSIT') },
    { label: 'Earn more on your cash', isCompleted: investor?.yieldboxEnabled ?? false, action: promoAction() },
    { label: 'Check your profile', isCompleted: isFresh ?? false, action: goTo('ProfileLanding') },
  ];
};

/** An investor's past month in figures. */
export const recapFor = (context: Context) => {
  const preview = recapPreview(context);
  const { percent: change, dollars: gained } = gains(
    context,
    strategies.map(({ key }) => key),
  );
  return {
    ...preview,
    organizationIdentifier: velor,
    portfolioRecapSections: [
      {
        __typename: 'UiContentPortfolioRecapSectionTopIntro' as const,
        title: preview.preview.title,
        hero: preview.preview.hero,
        videoUrl: '/pictures/films/recap.m3u8',
        chipLabel: 'Watch your recap',
        body: {
          richText: richText(
            `${periodOf(context).since} your strategies ${change < 0 ? 'lost' : 'earned'} ${dollars(Math.abs(gained))}, that is ${percent(Math.abs(change))}.`,
            'A month is short. Over longer times what you pay in, and how regularly, counts for more than any single week.',
            'Below you can see what each strategy did, and a few things that are worth a minute of your time.',
          ),
        },
      },
      {
        __typename: 'UiContentPortfolioRecapSectionStrategySummaries' as const,
        title: 'Your strategies',
        strategySummaries: summaries(context),
      },
      {
        __typename: 'UiContentPortfolioRecapSectionChecklist' as const,
        icon: image(pictureOf.glyph('list-checks'), { width: 40, height: 40 }),
        title: 'Worth a minute',
        subtitle: 'Three things that make a difference.',
        data: checklist(context),
      },
      {
        __typename: 'UiContentPortfolioRecapSectionFAQ' as const,
        footer: {
          header: 'Any questions?',
          body: 'Talk it over with somebody from our team.',
          image: image(pictureOf.glyph('chats-circle'), { width: 48, height: 48 }),
          cta: { text: 'Schedule a Call', uiAction: openLink('https://velor.example/calls') },
        },
      },
    ],
  };
};
