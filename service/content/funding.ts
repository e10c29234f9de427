import { glyphIcon, image } from '../ui.ts';
import { limitedStrategies } from '../world/catalogue.ts';
import { dollars } from '../world/wording.ts';

/** Message for an amount below the minimum. */
export const notMet = (minimum: number) => `Needs at least ${dollars(minimum)}`;

export const minimumExplainer = (name: string, minimum: number, balance: number) => ({
  shortTitle: `${dollars(minimum)} minimum`,
  shortDescription: notMet(minimum),
  title: `Minimum of ${name}`,
  description: `${dollars(balance)} must stay invested after a withdrawal.`,
});

export const noCryptoInIras = {
  icon: { icon: glyphIcon('info'), iconVdlColor: 'text.secondary' },
  shortDescription: 'Not available in retirement accounts',
  shortDescriptionMarkdownText: 'Not available in **retirement accounts**',
  moreInfo: {
    moreInfoCTA: 'Why?',
    title: 'Crypto and retirement accounts',
    description: 'For legal reasons, retirement accounts cannot hold crypto at this time.',
  },
};

const illustration = '/images/rebrand/illustrations/small-108/delay-withdrawal_108';
const delayed = { light: `${illustration}_light.svg`, dark: `${illustration}_dark.svg` };

export const riskScreen = {
  header: 'Some money will take longer to come back',
  subheader: 'These strategies pay out four times a year.',
  headerAssetUrl: delayed.light,
  headerAsset: image(delayed),
  strategyRow: limitedStrategies.map(({ key, name, withdrawals }) => ({
    strategyKey: key,
    displayName: name,
    value: withdrawals,
    prospectusLink: `https://velor.example/prospectus/${key}`,
  })),
  frequentlyAskedQuestionDrawer: {
    header: 'Limited withdrawals',
    frequentlyAskedQuestions: [
      { question: 'When can I take money out?', answer: 'At the end of every quarter.' },
      { question: 'Why?', answer: 'What these strategies hold cannot be sold in a day.' },
    ],
  },
  disclosuresDrawer: { header: 'Risks', text: 'You may get back less than you invest.', buttonText: 'Got it' },
  confirmScreenNotice: {
    header: 'Limited withdrawals',
    text: 'Part of this deposit can be taken out once a quarter.',
    drawer: { header: 'Withdrawals', subheader: 'Requests are paid at the end of the quarter.' },
  },
};

export const legalAgreements = (names: string) => ({
  header: 'Before you invest',
  description: `${names} can be bought on any trading day, and sold at the end of a quarter.`,
  primaryCTALabel: 'I agree',
  disclaimer: {
    text: [
      '#### By continuing you agree',
      '- that you have read the [prospectus](https://velor.example/prospectus),',
      '- that you may not get all of your money at the time you ask for it,',
      '- to receive documents about this investment by e-mail.',
    ].join('\n'),
    moreInfo: {
      moreInfoCTALabel: 'More info',
      header: 'What you agree to',
      content: [
        { label: 'Withdrawals', text: 'Requests are collected, and paid at the end of a quarter.' },
        { label: 'When many ask at once', text: 'Each gets a part. The rest is paid a quarter later.' },
        { label: 'Prices', text: 'You get the price of the day on which you are paid, not of the day you ask.' },
      ],
      dissmissCTALabel: 'Close',
    },
  },
});
