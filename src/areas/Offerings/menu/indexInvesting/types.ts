import type { IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragmentFragment as Content } from '../../../../graphql/generated/typed/graphql';

/** Data of a section, as sent by the service. */
export type SectionOf<Name extends keyof Content> = { section: NonNullable<Content[Name]> };
