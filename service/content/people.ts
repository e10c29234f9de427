import { pictureOf } from '../ui.ts';

interface Person {
  firstName: string;
  lastName: string;
  title: string;
  biography: string;
}

const known = (person: Person) => ({
  ...person,
  personId: `${person.firstName}-${person.lastName}`.toLowerCase(),
  headshot: pictureOf.portrait(person.firstName),
});

/** Managers who pick the holdings and write articles. */
export const people = [
  {
    firstName: 'Mara',
    lastName: 'Lindqvist',
    title: 'Head of investments',
    biography:
      'Mara has followed companies for more than twenty years. She reads their reports before anything else is written about them, and sells late rather than early.',
  },
  {
    firstName: 'Theo',
    lastName: 'Okafor',
    title: 'Portfolio manager',
    biography: 'Theo weighs what is held. No holding may grow so large that the rest no longer counts.',
  },
  {
    firstName: 'June',
    lastName: 'Alvarez',
    title: 'Analyst',
    biography: 'June visits the companies, their customers and their rivals.',
  },
].map(known);

const career = [
  'He began in the archive of a port authority, where he learned to read what ships carry and for whom.',
  'Later he followed small manufacturers on four continents, first on their factory floors and then in their books.',
  'He has lived through five crises and kept a diary of each: what people feared, what they did, and what came of it.',
  'Before a company is bought he speaks with at least three of its customers, and with one that has left.',
];

/** Names, titles and stories with the longest allowed texts. */
export const peopleWithLongTexts = [
  {
    firstName: 'Maximilian-Alexander',
    lastName: 'Featherstonehaugh',
    title: 'Co-head of international smaller companies and emerging markets',
    biography: [...career, ...career].join(' '),
  },
  {
    firstName: 'Bo K.',
    lastName: 'Ek',
    title: 'Analyst',
    biography: career[3]!,
  },
]
  .map(known)
  .concat(people);

export const authorIdentifier = ({ firstName, lastName, title, headshot }: (typeof people)[number]) => ({
  name: `${firstName} ${lastName}`,
  title,
  headshot,
});
