/*
 * Maps each supported section type to its component, wrapped in `spaced`. The page body hands this
 * map to `ServerSection`, so a new kind of section needs an entry here to be drawn.
 */
import type { SectionContainerProps } from '../../../../design/foundations/layout/SectionSeparator';
import type { SectionRegistry } from '../../../../sdui/sections/ServerSection';
import { spaced } from '../../../../sdui/sections/spaced';
import type { AssetClassSection } from './types';
import { UiAssetClassScreenAbout } from './UiAssetClassScreenAbout';
import { UiAssetClassScreenExplore } from './UiAssetClassScreenExplore';
import { UiAssetClassScreenFAQ } from './UiAssetClassScreenFAQ';
import { UiAssetClassScreenWhy } from './UiAssetClassScreenWhy';

/**
 * Passed along with every section; the body fills it with `isLast`.
 */
type Shared = { sectionContainerProps: SectionContainerProps };

export const assetClassSections: SectionRegistry<AssetClassSection, Shared> = {
  UiAssetClassScreenAbout: spaced(UiAssetClassScreenAbout),
  UiAssetClassScreenExplore: spaced(UiAssetClassScreenExplore),
  UiAssetClassScreenWhy: spaced(UiAssetClassScreenWhy),
  UiAssetClassScreenFAQ: spaced(UiAssetClassScreenFAQ),
};
