import type { MotifName } from '../pictures/photo.ts';

export const franchises = [
  { franchiseId: 'the-ledger', franchiseName: 'The Ledger' },
  { franchiseId: 'triple-take', franchiseName: 'Triple Take' },
  { franchiseId: 'quickbeam', franchiseName: 'Quickbeam' },
];

export interface Note {
  title: string;
  subtitle: string;
  /** Main point of the subject. */
  lesson: string;
  strategy: string;
  picture: MotifName;
  /** Index of its newsletter. */
  franchise: number;
}

type Entry = [title: string, subtitle: string, lesson: string, franchise: number];

const about = (strategy: string, picture: MotifName, entries: Entry[]): Note[] =>
  entries.map(([title, subtitle, lesson, franchise]) => ({ title, subtitle, lesson, strategy, picture, franchise }));

const bySubject = [
  about('corestone', 'peaks', [
    ['Reading a year in one page', 'What we look for in an annual report.', 'Cash tells more than profit does.', 0],
    ['Prices that hold', 'Who can charge more, and who can’t.', 'A loyal customer is worth a factory.', 1],
    ['The dull half of a great business', 'Invoices, pallets and patience.', 'Habits compound like money.', 0],
    ['When a favourite gets expensive', 'How we trim without selling out.', 'A good company can be a full holding.', 2],
    ['Five questions for a founder', 'We ask them in every first meeting.', 'Listen for what is left out.', 1],
  ]),
  about('uplands', 'sprouts', [
    ['Growing without burning', 'Young companies that pay their way.', 'Growth that needs no loans lasts.', 2],
    ['A visit to a seed lab', 'Where next year’s harvest is decided.', 'Some progress takes ten seasons.', 1],
    ['Small teams, large markets', 'Why twelve people can be enough.', 'Size is a result, not a plan.', 0],
    ['The second product', 'It is harder than the first.', 'One success can be luck; two are skill.', 2],
  ]),
  about('steadyline', 'waves', [
    ['What a rate cut changes', 'And what stays just as it was.', 'Bonds like calm more than news.', 0],
    ['A ladder for your savings', 'Bonds that come due one by one.', 'Time replaces courage.', 1],
    ['Who borrows, who lends', 'The other side of your bonds.', 'Every coupon is somebody’s promise.', 2],
    ['Inflation in a shopping basket', 'Why your own rate may differ.', 'Look at your year, not at the month.', 0],
  ]),
  about('velor-passive', 'rings', [
    ['A little of everything', 'What an index leaves to chance.', 'Owning all means missing none.', 1],
    ['The cost of standing still', 'Fees, over twenty years.', 'Small numbers grow as well.', 0],
    ['Who enters, who leaves', 'How an index renews itself.', 'The market prunes its own garden.', 2],
  ]),
  about('grovehouse', 'houses', [
    ['Warehouses by the river', 'Rents that rise with trade.', 'Places matter more than buildings.', 2],
    ['Empty rooms, full books', 'How we count vacancies.', 'A fair rent is paid for longer.', 0],
  ]),
  about('coinvault', 'cells', [
    ['Three swings in one week', 'How large a small share can feel.', 'Hold what lets you sleep.', 1],
    ['Keys, vaults and habits', 'How digital assets are kept.', 'Safety is a routine.', 2],
  ]),
  about('velor-treasury', 'columns', [
    ['Paid each month', 'How short bonds send their income.', 'Regular beats spectacular.', 0],
    ['An auction on a Tuesday', 'How a government borrows.', 'The safest loan has many bidders.', 1],
  ]),
];

const longest = Math.max(...bySubject.map(({ length }) => length));

/** Market notes, one for each morning. Consecutive notes have different subjects. */
export const notes = Array.from({ length: longest }, (_, row) =>
  bySubject.flatMap((subject) => subject[row] ?? []),
).flat();
