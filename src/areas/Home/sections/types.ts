import type { HomeScreenQuery } from '../../../graphql/generated/operations';

export type Home = NonNullable<HomeScreenQuery['uiHomeScreen']>;

export type HomeSection = NonNullable<Home['sections']>[number];

type SectionOf<Kind extends HomeSection['__typename']> = Extract<HomeSection, { __typename: Kind }>;

/** What the component of one kind of section gets. */
export type SectionProps<Kind extends HomeSection['__typename']> = { section: SectionOf<Kind> };

export type FaqItems = Home['faqItems'];

/** What a section shows. One without it throws: it is reported and left out, and its neighbours stay. */
export const contentOf = <Content>(section: HomeSection, content: Content | null | undefined): Content => {
  if (content) return content;
  throw new Error(`The section ${section.sectionId} of the home has no content`);
};
