import type { IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragmentFragment as Content } from '../../../../graphql/generated/typed/graphql';

/** What the service has sent for a section. */
export type SectionOf<Name extends keyof Content> = { section: NonNullable<Content[Name]> };
