import { accountsOf, type Context } from '../context.ts';
import { glyphIcon, image, pictureOf } from '../ui.ts';
import type { RecurringTransfer } from '../world/types.ts';
import { cashName } from '../world/wording.ts';

const screenCopy = (context: Context, bankName: string) => [
  {
    screenName: 'levelfillInterstitial',
    title: 'Let your money level itself',
    button: 'Get started',
    carousel: [
      {
        title: 'Choose a level',
        subtitle: 'Say how much should stay in your bank.',
        img: image(pictureOf.photo('waves')),
      },
      {
        title: 'The rest moves by itself',
        subtitle: `What is above it goes to your ${cashName(context.investor)}.`,
        img: image(pictureOf.photo('steps')),
      },
    ],
  },
  { screenName: 'sourceSelection', title: 'Where from?', subtitle: 'Choose the bank to level.', button: 'Continue' },
  {
    screenName: 'idealBalance',
    title: 'Your ideal balance',
    subtitle: 'This much always stays in your bank.',
    initialSubtext: 'Enough for a month is a good start.',
    minimumAmount: 5000,
    maximumAmount: 1_000_000,
    transferLimits: { min: 100, max: 100_000 },
    button: 'Continue',
    amountDisclaimer: { text: 'You can change it at any time.', icon: glyphIcon('info') },
    drawers: [
      {
        type: 'idealBalanceDrawer',
        title: 'What is an ideal balance?',
        bodyArray: ['The amount you like to keep in your bank for bills and everyday spending.'],
        buttonText: 'Got it',
      },
    ],
  },
  {
    screenName: 'frequency',
    title: 'How often?',
    subtitle: 'We look at your balance on these days.',
    button: 'Continue',
  },
  {
    screenName: 'confirmation',
    title: 'All set?',
    button: 'Start Levelfill',
    disclosureLink: 'https://velor.example/disclosures/levelfill',
    drawers: [
      {
        type: 'fromDrawer',
        title: 'From BANK',
        titleReplaceKey: 'BANK',
        bodyArray: [`Only what is above your ideal balance leaves ${bankName}.`],
        buttonText: 'Got it',
      },
    ],
  },
];

/** The steps to set up, or to change, a transfer of what is above a level. */
export const levelfillFlow = (context: Context, edited?: RecurringTransfer) => {
  const account = accountsOf(context).find(({ type }) => type === 'individual');
  const bank = context.world.banks.find(({ accountId }) => accountId === account?.accountId);
  return {
    screenStack: [
      'levelfillInterstitial',
      ...(bank ? [] : ['sourceSelection']),
      'idealBalance',
      'frequency',
      'confirmation',
    ],
    initialState: { idealCashBalance: edited?.levelfill?.max },
    bankAccount: bank && { id: bank.id, sourceId: bank.id, bankLabel: bank.label },
    screenCopy: screenCopy(context, bank?.label ?? 'your bank'),
  };
};
