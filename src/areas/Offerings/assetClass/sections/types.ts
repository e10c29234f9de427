/*
 * Derives section types from the query; `Kind` narrows the union to one variant.
 */
import type { AssetClassScreenData } from '../AssetClassHeader';

export type AssetClassSection = NonNullable<AssetClassScreenData['sections']>[number];

export type SectionProps<Kind extends AssetClassSection['__typename']> = {
  section: Extract<AssetClassSection, { __typename: Kind }>;
};
