import { pictureOf } from '../ui.ts';

/** Who picks the holdings and writes about them. */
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
].map((person) => ({
  ...person,
  personId: `${person.firstName}-${person.lastName}`.toLowerCase(),
  headshot: pictureOf.portrait(person.firstName),
}));

export const authorIdentifier = ({ firstName, lastName, title, headshot }: (typeof people)[number]) => ({
  name: `${firstName} ${lastName}`,
  title,
  headshot,
});
