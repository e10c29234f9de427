import { glyphIcon, goTo, image, pictureOf, plainColor, richText } from '../ui.ts';
import { CASH_RATE } from '../world/catalogue.ts';
import { percent } from '../world/wording.ts';

const rate = percent(CASH_RATE);

export const moreInfo = (id: string, title: string, body: string) => ({
  __typename: 'BasicMoreInfo' as const,
  id: `info:${id}`,
  showCloseIcon: true,
  title,
  body,
});

const header = (title: string, subtitle: string) => ({ title, subtitle });
const withIcon = (name: string, title: string, subtitle: string) => ({ icon: glyphIcon(name), title, subtitle });

const fundLogo = image(pictureOf.badge('cash-fund'), { width: 48, height: 48 });

export const yieldOf = (id: string) => ({
  id: `yield:${id}`,
  yield: rate,
  subtitle: 'Current Yield',
  funds: [{ id: `yield:${id}:fund`, icon: fundLogo, yield: rate }],
  moreInfo: moreInfo('yield', 'How the rate is set', 'It follows what short government notes pay.'),
  shieldUi: { id: `yield:${id}:shield`, enabled: true, marginBottomShield: 0 },
});

const fundInfo = moreInfo('fund', 'Government Cash Fund', 'Holds notes that are paid back within weeks.');

export const fundsSection = (active: boolean) => ({
  id: `funds:${active}`,
  title: 'Where your cash goes',
  description: 'Yieldbox looks for the best rate after taxes.',
  funds: [
    {
      active,
      displayName: 'Government Cash Fund',
      ticker: 'GCFX',
      title: 'Government Cash Fund',
      subtitle: 'GCFX',
      yield: rate,
      minimum: 'No minimum',
      logoUri: fundLogo,
      breakdown: [{ label: 'Yield', value: rate }],
      breakdownTotal: { label: 'You earn', value: rate },
      moreInfo: fundInfo,
    },
  ],
  footer: 'Rates can change.',
});

export const promo = (active: boolean) => ({
  header: withIcon('coins', 'Yieldbox', 'The best rate for your cash, found for you'),
  highestYield: yieldOf('promo'),
  features: {
    header: withIcon('sparkle', 'It works by itself', 'You only switch it on'),
    features: ['Interest every day', 'Take money out whenever you like', 'No lock-in'],
  },
  taxes: {
    header: withIcon('receipt', 'Made for your taxes', 'It compares what is left after taxes'),
    image: image(pictureOf.photo('coins')),
    disclaimer: 'We do not give tax advice.',
  },
  protection: {
    eyebrow: { text: 'Protection', icon: glyphIcon('shield-check') },
    header: withIcon('shield-check', 'Held in your name', 'Your cash stays yours'),
    widgets: [],
    disclaimer: 'Protection does not cover losses from market movements.',
  },
  fundsSection: fundsSection(active),
});

export const optInIntro = {
  header: header('Turn Yieldbox on', 'It takes a minute.'),
  yield: { id: 'opt-in-yield', yield: rate, icons: [fundLogo] },
  howItWorks: {
    header: header('How it works', ''),
    steps: [
      { icon: glyphIcon('user'), text: 'Tell us about your taxes' },
      { icon: glyphIcon('magnifying-glass'), text: 'We find the best rate for you' },
      { icon: glyphIcon('coins'), text: 'Your cash earns every day' },
    ],
  },
  disclaimer: 'Rates can change.',
};

export const optInAgreements = {
  header: header('One last look', 'Please read this before you switch it on.'),
  agreements: 'By continuing you accept the [terms of Yieldbox](https://velor.example/legal/yieldbox).',
  rebalanceDisclaimer: {
    title: 'We may move your cash',
    body: 'When another fund pays more, your cash moves there.',
    moreInfo: moreInfo('rebalance', 'Moving your cash', 'You never lose interest on the way.'),
  },
};

export const optInConfirmation = {
  header: header('Yieldbox is on', 'Your cash earns from today.'),
  icons: [glyphIcon('coins')],
  color: plainColor('#A6F3DF'),
  timing: 'The first interest arrives tomorrow.',
};

export const taxExplainer = {
  taxStep: {
    header: header('Your taxes', 'This is what we assume'),
    breakdown: [
      { label: 'Federal', value: '24%' },
      { label: 'State', value: '9%' },
    ],
    breakdownTotal: { label: 'Together', value: '33%' },
    disclaimer: 'An estimate from what you told us.',
  },
  yieldStep: {
    header: header('The best rate', 'After those taxes'),
    yield: yieldOf('taxes'),
    disclaimer: 'Rates can change.',
    disclaimerDrawer: {
      ctaLabel: 'More info',
      closeLabel: 'Close',
      title: 'About this rate',
      disclaimer: richText('The rate is that of the last seven days, for a whole year.'),
    },
  },
  fundStep: {
    header: header('Your fund', 'Where the rate comes from'),
    fundImage: fundLogo,
    fundTitle: 'Government Cash Fund',
    fundSubtitle: 'GCFX',
    breakdown: [{ label: 'Yield', value: rate }],
    breakdownTotal: { label: 'You earn', value: rate },
    breakdownTotalMoreInfo: moreInfo('total', 'What you earn', 'The yield, before taxes.'),
    disclaimer: 'Past rates do not promise future ones.',
  },
  iraDisclaimer: 'In an IRA you pay no taxes on interest now.',
};

export const settingsScreen = {
  header: header('Yieldbox', 'Your cash earns the best rate we find.'),
  optOutConfirmation: moreInfo('opt-out', 'Switch Yieldbox off?', 'Your cash then earns the standard rate.'),
};

export const promoAction = (accountId?: string) => goTo('YieldboxPromo', { accountId });
