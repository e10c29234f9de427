import { area } from '../area.ts';
import { type LinkRun, findRun, completeRun, type SelectedAccount } from '../bankLink/runs.ts';
import { asText } from '../body.ts';
import { type Context, foundOrRefuse } from '../context.ts';
import { demo } from '../world/investors.ts';
import { Refusal } from '../world/refusal.ts';

const MOST_TRIES = 3;

const held = [
  { id: 'demo-checking-4417', label: 'Demo Checking', lastDigits: '4417', kind: 'checking' },
  { id: 'demo-savings-8820', label: 'Demo Savings', lastDigits: '8820', kind: 'savings' },
] as const;

const institutions = [
  { id: 'ins_demo', name: 'Demo Bank' },
  { id: 'ins_numbers', name: 'Demo Bank, by numbers' },
  { id: 'ins_broken', name: 'Demo Bank, out of order' },
];

const toAmounts = (given: unknown[]) => given.map((amount) => Number(asText(amount))).toSorted((a, b) => a - b);

export const areSmallDeposits = (...given: unknown[]) => String(toAmounts(given)) === String(demo.microDeposits);

const bankOf = ({ world }: Context, { bankId }: LinkRun) =>
  foundOrRefuse(
    world.banks.find(({ id }) => id === bankId),
    'bank',
  );

/** Routes for the page of the bank link window, `bankLink/page.html`. */
export const bankLink = area({
  routes: {
    'POST /bank-link/offer': ({ body }, context) => {
      const run = findRun(context, body.token);
      const { purpose, isInstantOnly } = run;
      if (purpose === 'add') {
        return {
          purpose,
          accounts: held.map(({ id, label, lastDigits }) => ({ id, name: label, mask: lastDigits })),
          institutions: institutions.filter(({ id }) => !isInstantOnly || id !== 'ins_numbers'),
        };
      }
      const bank = bankOf(context, run);
      const hasTries = (bank.wrongAmounts ?? 0) < MOST_TRIES;
      return { purpose, bank: { name: bank.label, mask: bank.lastDigits }, hasTries };
    },
    'POST /bank-link/tick': ({ body }, context) => {
      const run = findRun(context, body.token);
      const { accounts, institutionId } = body;
      const ticked = held.filter(({ id }) => Array.isArray(accounts) && accounts.includes(id));
      if (run.purpose !== 'add' || !ticked.length) throw new Refusal('Please choose an account.');
      const isByNumbers = institutionId === 'ins_numbers';
      if (isByNumbers && run.isInstantOnly) throw new Refusal('Please choose another bank.');
      const verification: SelectedAccount['verification'] = isByNumbers ? 'pendingInWindow' : 'verified';
      return {
        publicToken: completeRun(
          run,
          ticked.map((account) => ({ ...account, verification })),
        ),
        verificationStatus: isByNumbers ? 'pending_manual_verification' : 'automatically_verified',
      };
    },
    'POST /bank-link/renew': ({ body }, context) => {
      const run = findRun(context, body.token);
      if (run.purpose !== 'renew') throw new Refusal('Please choose an account.');
      return { publicToken: completeRun(run) };
    },
    'POST /bank-link/verify': ({ body }, context) => {
      const run = findRun(context, body.token);
      const bank = bankOf(context, run);
      if (run.purpose !== 'verify') throw new Refusal('Please choose an account.');
      const tries = bank.wrongAmounts ?? 0;
      if (tries >= MOST_TRIES) return { hasTries: false };
      if (areSmallDeposits(body.first, body.second)) return { hasTries: true, publicToken: completeRun(run) };
      bank.wrongAmounts = tries + 1;
      return { hasTries: bank.wrongAmounts < MOST_TRIES };
    },
  },
});
