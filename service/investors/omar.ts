/*
 * Sets up an investor whose large first deposit is started while his documents are still
 * outstanding. The record lists the documents with their states, one account and one bank; begin
 * then calls depositWithoutDocuments to start the movement from that bank. The function takes both
 * ids as parameters because rhea.ts calls it too, with ids of its own.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';
import { startMovement } from '../world/settlement.ts';
import type { World } from '../world/types.ts';

/** First deposit, which waits for documents. */
export const depositWithoutDocuments = (world: World, accountId: string, bankId: string) => {
  // Must equal the sum of the parts: 850,000 + 400,000. The shares follow from it, as 850,000 /
  // 1,250,000 = 0.68 and 400,000 / 1,250,000 = 0.32.
  const amount = 1_250_000;

  // No settle follows here, in contrast to topUp in otis.ts, and no due time is given.
  startMovement(world, {
    accountId,
    kind: 'deposit',
    from: bankId,
    to: 'strategies',
    amount,
    parts: [
      { strategy: 'corestone', amount: 850_000, percent: 0.68 },
      { strategy: 'steadyline', amount: 400_000, percent: 0.32 },
    ],
  });
};

export const investor: DemoInvestor = {
  purpose: 'must send documents before his deposit is invested',
  person: {
    userId: 'omar',
    email: 'omar@example.com',
    firstName: 'Omar',
    lastName: 'Haddad',
    phone: '5558887766',
    birthday: '02/17/1979',
    ssnLast4: '8642',
    address: { line1: '415 Cedar Avenue', line2: 'Unit 12', city: 'Boulder', state: 'CO', zipCode: '80302' },
    documents: [
      { type: 'ID', status: 'NEEDS_SUBMISSION' },
      { type: 'SELFIE', status: 'NEEDS_SUBMISSION' },
      {
        type: 'ADDRESS',
        status: 'NEEDS_RESUBMISSION',
        subtitle: 'The bill was older than three months, and your street could not be read.',
      },
      { type: 'FINRA', status: 'NEEDS_SUBMISSION' },
      {
        type: 'BANK_STATEMENT',
        status: 'NEEDS_SUBMISSION',
        name: 'Statements of the account from which your first deposit came',
      },
      {
        type: 'NAME_CHANGE_FORM',
        status: 'NEEDS_SUBMISSION',
        name: 'Source of funds',
        subtitle: 'Signed here, in a minute',
        signable: {
          description:
            'Because of the size of your first deposit, the law asks us to have you confirm where the money comes from.',
          agreeStatements: [
            'Confirming that the money is your own',
            'Confirming that it comes from the sale of a house, as you told us',
            'Allowing us to keep this confirmation with your account',
          ],
        },
      },
    ],
  },
  accounts: [{ accountId: 'O1', type: 'individual', label: 'Individual', opened: '2026-03-09' }],
  banks: [{ id: 'bank-O1', accountId: 'O1', label: 'Front Range Bank', lastDigits: '2093', balance: 1_400_000 }],
  // Both ids must match the entries in accounts and banks above; the bank's balance of 1,400,000
  // covers the deposit.
  begin: (world) => depositWithoutDocuments(world, 'O1', 'bank-O1'),
};
