import { pictureOf } from '../ui.ts';
import { payoutTime } from '../world/payouts.ts';
import type { World } from '../world/types.ts';
import { longDate } from '../world/wording.ts';

/** Tutorial before a withdrawal from crypto. */
export const withdrawalTutorials = [
  {
    strategyKey: 'coinvault',
    introScreen: {
      header: 'Selling crypto works a little differently',
      subheader: 'Three short notes before you withdraw from Coinvault.',
      continueButtonText: 'Show me',
      cancelButtonText: 'Not now',
    },
    carouselButtonText: 'Got It',
    screens: [
      {
        header: 'Prices never sleep',
        subheader: 'They move at night and on weekends, too. You get the price at which your coins are sold.',
        buttonText: 'Next',
        imageURL: pictureOf.photo('cells'),
      },
      {
        header: 'Each coin is sold by itself',
        subheader: 'Some take seconds, some a day. Your receipt shows how far each of them is.',
        buttonText: 'Next',
        imageURL: pictureOf.photo('rings'),
      },
      {
        header: 'Gains are taxed',
        subheader: 'What you sell at a profit counts for this year’s taxes.',
        buttonText: 'Done',
        faqLink: 'https://velor.example/help/crypto-taxes',
        imageURL: pictureOf.photo('coins'),
      },
    ],
  },
];

/** Explains a delayed withdrawal. */
export const delayExplanation = (world: World, until: number) => ({
  title: 'Why your withdrawal takes longer',
  subtitle:
    'Money that came from a bank a few days ago has to stay for six days before it may leave again. The rule protects you and others from fraud.',
  steps: {
    title: 'What happens when',
    steps: [
      { title: longDate(world.now), details: 'You ask for your withdrawal.' },
      { title: longDate(until), details: 'The hold ends.' },
      {
        title: longDate(payoutTime(world, 'cash', { heldUntil: until })),
        details: 'We sell what is needed, and the money goes to your bank.',
      },
    ],
  },
});
