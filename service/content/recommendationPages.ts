import { image, openDrawer, pictureOf } from '../ui.ts';

const reason = (glyph: string, header: string, body: string) => ({
  header,
  body,
  icon: image(pictureOf.glyph(glyph), { width: 32, height: 32 }),
});

/** First page of the recommendation, about reasons to diversify. */
export const recommendationIntro = {
  title: 'A portfolio made for you',
  subtitle:
    'We spread your money across stocks, bonds and more, in line with your goals and the risk you are fine with.',
  openDrawerText: 'Why diversification matters',
  ctaText: 'Let’s begin',
  drawerCopy: {
    eyebrow: 'Diversification',
    title: 'Why it pays to own a little of a lot',
    list: [
      reason('scales', 'Less depends on one bet', 'When one part of your portfolio falls, others may hold or rise.'),
      reason('chart-line-up', 'A steadier way up', 'Smaller swings make it easier to stay invested for years.'),
      reason('compass', 'More ways to grow', 'Each kind of investment does well at its own time.'),
    ],
    ctaText: 'Got it',
  },
};

const question = (header: string, copy: string) => ({ header, sheet: { title: header, copy, dismissLabel: 'Got it' } });

/** Texts for a recommended deposit. */
export const recommendedDeposit = {
  recommendedAssets: {
    header: 'Your recommended allocation',
    subtext: 'Based on your investor profile and on what this account holds already.',
  },
  otherAssets: {
    header: 'Not included',
    subtext: 'These don’t fit this deposit. You can still add them yourself.',
  },
  list: [
    question(
      'How was this allocation made?',
      'Our analysts keep a target for every investing style. Your answers about goals, time and risk decide which one is yours.',
    ),
    question(
      'Why does it change with the amount?',
      'Some strategies take a minimum. A larger deposit reaches more of them, so your money is spread wider.',
    ),
    question(
      'Can I change it later?',
      'Yes. You can customize this deposit before you confirm it, and move money between strategies at any time.',
    ),
  ],
  footer: { amountLabel: 'Your deposit', primaryCta: 'Accept recommendation', secondaryCta: 'Customize' },
  topCta: {
    text: 'How it works',
    uiAction: openDrawer('recommended-investment/faq', {
      header: 'How recommendations work',
      list: [
        {
          header: 'Where does the money go?',
          body: 'We compare what you hold with the mix that suits your profile, and put new money where the most is missing.',
        },
        { header: 'Who decides?', body: 'You do: nothing is invested before you confirm.' },
        {
          header: 'What if it goes wrong?',
          body: 'Every investment can lose value. A mix that suits you makes it easier to wait until it recovers.',
        },
      ],
      dismissCta: { text: 'Got it' },
      altCta: { text: 'Ask our team' },
    }),
  },
};
