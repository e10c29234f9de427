import type { HomeScreenQuery } from '../../../graphql/generated/operations';

export type Home = NonNullable<HomeScreenQuery['uiHomeScreen']>;

export type HomeSection = NonNullable<Home['sections']>[number];

type SectionOf<Kind extends HomeSection['__typename']> = Extract<HomeSection, { __typename: Kind }>;

/** Props of a section component. */
export type SectionProps<Kind extends HomeSection['__typename']> = { section: SectionOf<Kind> };

export type FaqItems = Home['faqItems'];

/** Content of a section. Throws if it is missing: the section is then reported and left out, the others stay. */
export const contentOf = <Content>(section: HomeSection, content: Content | null | undefined): Content => {
  if (content) return content;
  throw new Error(`The section ${section.sectionId} of the home has no content`);
};
