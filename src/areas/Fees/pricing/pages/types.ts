/*
 * Names the generated union of announcement pages and picks single members by their `__typename`.
 */
import type { PricingAnnouncementPageFieldsFragment } from '../../../../graphql/generated/operations';

export type AnnouncementPage = PricingAnnouncementPageFieldsFragment;

/** One kind of page. */
export type PageOf<Kind extends AnnouncementPage['__typename']> = Extract<AnnouncementPage, { __typename: Kind }>;
