import type { DrawerType, ScreenName } from '../../src/graphql/generated/schema.ts';
import { openAccountsOf, type Context } from '../context.ts';
import { glyphIcon, goTo, image, pictureOf } from '../ui.ts';
import { sourceIdOf } from '../world/banks.ts';
import { levelfillLimits } from '../world/recurring.ts';
import type { Bank, RecurringTransfer } from '../world/types.ts';
import { bankName, cashName, dollars } from '../world/wording.ts';

const MINIMUM_BALANCE = 5000;

const needsVerification = (bank?: Bank) => bank !== undefined && bank.verification !== 'verified';

const sourceSelection = (bank?: Bank) => {
  const screenName = 'sourceSelection' as const;
  if (!needsVerification(bank))
    return { screenName, title: 'Link your bank', subtitle: 'Your Levelfill needs a bank to keep level.' };
  return {
    screenName,
    title: 'Verify your bank',
    subtitle: `${bank!.label} can be used as soon as you confirm the two small deposits that we sent.`,
    primaryCta: { text: 'Verify Bank', action: goTo('Admin/Bank', { sourceId: sourceIdOf(bank!) }) },
  };
};

const drawersOf = (cash: string) => {
  const drawer = (type: DrawerType, title: string, ...bodyArray: string[]) => ({
    type,
    title,
    bodyArray,
    titleReplaceKey: title.includes('BANK') ? 'BANK' : null,
    buttonText: 'Close',
  });
  return [
    drawer(
      'idealBalanceDrawer',
      'Your ideal balance',
      'What you like to keep in your bank for bills and everyday spending.',
      'A Levelfill never takes your bank below it.',
    ),
    drawer('fromDrawer', 'From BANK', 'Only what is above your ideal balance leaves your bank.'),
    drawer('toDrawer', 'Where it goes', 'The money arrives as cash in this account. You can take it out at any time.'),
    drawer('assetsDrawer', cash, `Your ${cash} earns interest from the day on which the money arrives.`),
    drawer(
      'transferLimitDrawer',
      'Transfer limits',
      `Less than ${dollars(levelfillLimits.min)} stays where it is until the next time.`,
      `More than ${dollars(levelfillLimits.max)} moves in several transfers.`,
    ),
  ];
};

const screenCopy = (context: Context, bank?: Bank) => {
  const cash = cashName(context.investor);
  return [
    {
      screenName: 'levelfillInterstitial' as const,
      carousel: [
        {
          title: 'Choose a level',
          subtitle: 'Say how much should stay in your bank.',
          img: image(pictureOf.photo('waves')),
        },
        {
          title: 'The rest moves by itself',
          subtitle: `What is above it goes to your ${cash}.`,
          img: image(pictureOf.photo('steps')),
        },
      ],
    },
    sourceSelection(bank),
    {
      screenName: 'bankReLink' as const,
      title: 'Re-link your bank',
      subtitle: `We lost the connection to ${bank?.label ?? 'your bank'}. A Levelfill needs it to see your balance.`,
    },
    {
      screenName: 'idealBalance' as const,
      title: 'What should stay in your bank?',
      initialSubtext: 'Enough for a month of bills is a good start.',
      minimumAmount: MINIMUM_BALANCE,
      maximumAmount: 1_000_000,
      amountDisclaimer: { text: 'You can change it at any time.', icon: glyphIcon('info') },
    },
    { screenName: 'frequency' as const, title: 'How often should we look?', button: 'Continue' },
    {
      screenName: 'confirmation' as const,
      title: 'Review your Levelfill',
      subtitle: 'You can change, pause or delete it at any time.',
      transferLimits: levelfillLimits,
      disclosureLink: '/documents/Levelfills-Risks-and-Disclosures.pdf',
      drawers: drawersOf(cash),
    },
  ];
};

/** Steps for creating or changing a Levelfill transfer. */
export const levelfillFlow = (context: Context, edited?: RecurringTransfer) => {
  const accountId = edited?.accountId ?? openAccountsOf(context).find(({ type }) => type === 'individual')?.accountId;
  const banks = context.world.banks.filter((bank) => bank.accountId === accountId);
  const bank = banks.find(({ id }) => id === edited?.bankId) ?? banks[0];
  const screenStack: ScreenName[] = [
    ...(edited ? [] : ['levelfillInterstitial' as const]),
    ...(!bank || needsVerification(bank) ? ['sourceSelection' as const] : []),
    ...(bank?.linkStatus === 'authInvalid' ? ['bankReLink' as const] : []),
    'idealBalance',
    'frequency',
    'confirmation',
  ];
  return {
    screenStack,
    initialState: { idealCashBalance: edited?.levelfill?.max },
    bankAccount: bank && { id: bank.id, sourceId: sourceIdOf(bank), bankLabel: bankName(bank) },
    screenCopy: screenCopy(context, bank),
  };
};
