import { area } from '../area.ts';
import { ownAccount, signedIn } from '../context.ts';
import type { Account, Investor } from '../world/types.ts';

const detailsFor = ({ firstName, lastName }: Investor, { number }: Account) => [
  { label: 'Recipient', text: 'Velor Invest LLC' },
  { label: 'Recipient’s address', text: '200 Harbor Street, New York, NY 10004' },
  { label: 'Recipient’s bank', text: 'First Harbor Bank, New York, NY' },
  { label: 'Routing number', text: '000000000' },
  { label: 'Account number', text: '4400118802' },
  { label: 'For further credit to', text: `${firstName} ${lastName}, ${number}` },
];

export const wireTransferOf = (investor: Investor, account: Account) => ({
  wireTransferOptionsDrawer: {
    title: 'Would you like to send a wire?',
    bodyText:
      'A bank transfer of **{{amount}}** takes a few days. A wire usually arrives on the same day, and your bank may charge for it.',
    primaryButtonText: 'Continue with bank transfer',
    secondaryButtonText: 'See wire instructions',
  },
  wireTransferInfoScreen: {
    title: 'Wire Transfer',
    subtitle: 'The quickest way for large amounts. Your bank sends the money, and we add it to your account.',
    instructionsCTAText: 'Wire instructions',
    bodyTitle: 'How it works',
    bodyList: [
      'Give the instructions to your bank, online or at a branch.',
      'A wire sent before 2 p.m. in New York usually arrives on the same day.',
      'Your bank may charge for it. We don’t.',
      'The money comes into your cash. You decide then how to invest it.',
    ],
    primaryButtonText: 'Done',
    alternateButtonText: 'Schedule a call',
    calendlyLink: 'https://velor.example/call',
  },
  wireTransferInstructionsDrawer: {
    userEmail: investor.email,
    title: 'Your bank asks for these details. The last line tells us whose money it is.',
    bodyLabelList: detailsFor(investor, account),
    alternateButtonText: 'Email Instructions',
  },
});

export const wireTransfer = area({
  resolvers: {
    Mutation: {
      sendEmail: (_, { accountId }, context) => {
        ownAccount(context, accountId);
        context.backend.sendMail({ to: signedIn(context).email, subject: 'Your wire instructions' });
        return { success: true };
      },
    },
  },
});
