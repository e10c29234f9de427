import { demo } from '../service/world/investors.ts';
import type { Investor } from '../service/world/types.ts';
import type { Random } from './random.ts';

// Texts to type, by the name of the field.

const names = ['Ann', 'O’Neil', 'Zoë-Marie', 'Li'];

/** The first match counts. */
const fitting: [field: RegExp, texts: (investor: Investor) => (string | undefined)[]][] = [
  [/^PIN|Pin$/, ({ pin }) => [pin ?? '2468', pin ?? '2468', '1111']],
  [/e-?mail/i, ({ email }) => [email, 'tom@example.com', 'new@example.com', 'x@']],
  [/password/i, ({ password }) => [password, password, 'long enough', 'x']],
  [/promo/i, () => ['SPRING50', 'WINTER25', 'NOPE']],
  [/verification|\bcode\b/i, () => [demo.codes.Sms, demo.codes.Sms, ...Object.values(demo.codes), '000000']],
  [/expir/i, () => ['12312030', '12312030', '01012001']],
  [/birth/i, ({ birthday }) => [birthday.replaceAll('/', '') || '09231981', '09231981', '02302011']],
  [/social security|ssn/i, ({ ssnLast4 }) => [`98765${ssnLast4 || '4321'}`, '987654321', '12']],
  [/phone/i, () => ['5551234567', '5550001111', '1']],
  [/zip/i, () => ['10001', '10001', '9']],
  [/routing/i, () => ['021000021']],
  [/account number/i, () => ['1234567890', '1234567890', 'AB12']],
  [/amount|\$|income|worth|balance|salary|cents/i, () => ['500', '100', '25', '0', '5000', '99999999', '12.345']],
  [/age\b/i, () => ['65', '65', '3']],
  [/./, () => names],
];

const odd = ['', ' ', 'a'.repeat(300), '👩‍👩‍👧 Zoë', '<b>O’Neil</b> & "Co"', '-5', '1e9', '0.001', '%', '٣٤'];

/** `care` is the share of sensible texts. */
export const textFor = (field: string, investor: Investor, random: Random, care: number) => {
  const [, texts] = fitting.find(([name]) => name.test(field)) ?? fitting.at(-1)!;
  return random.is(care) ? (random.pick(texts(investor)) ?? '') : random.pick([...names, '500', ...odd]);
};
