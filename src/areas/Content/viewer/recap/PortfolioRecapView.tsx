/*
 * Renders the recap as a scrolling column of sections, in the order of the `sections` array. Each
 * one goes to `ServerSection` together with a registry that maps section types to components.
 * Loading is left to the parent, which passes in the data and a `refetch` to run on return.
 */
import { ScrollView } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import type { PortfolioRecapSectionsFragment } from '../../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../../navigation/useRefreshOnReturn';
import { type SectionRegistry, ServerSection } from '../../../../sdui/sections/ServerSection';
import { StrategySummariesSection } from '../../../Strategy/shared/summaries/StrategySummaries';
import { PortfolioRecapChecklist } from './PortfolioRecapChecklist';
import { PortfolioRecapFaqSection } from './PortfolioRecapFaqSection';
import { TopIntro } from './TopIntro';

/**
 * The keys are the type names of the sections, so a new type needs its entry here. Null stands for
 * a type that has no component.
 */
const sectionsOfRecap: SectionRegistry<PortfolioRecapSectionsFragment> = {
  UiContentPortfolioRecapSectionTopIntro: TopIntro,
  UiContentPortfolioRecapSectionPortfolioRecommendation: null,
  UiContentPortfolioRecapSectionStrategySummaries: StrategySummariesSection,
  UiContentPortfolioRecapSectionChecklist: PortfolioRecapChecklist,
  UiContentPortfolioRecapSectionFAQ: PortfolioRecapFaqSection,
};

/**
 * Both the list and its entries may be null. A missing list leaves only the spacer, while a null
 * entry is handed on to `ServerSection` without being filtered out.
 */
type PortfolioRecapViewProps = {
  sections?: readonly (PortfolioRecapSectionsFragment | null)[] | null;
  refetch: () => Promise<unknown>;
};

/** Recap of how the portfolio did lately, with suggested next steps. */
export const PortfolioRecapView = ({ sections, refetch }: PortfolioRecapViewProps) => {
  const backgroundColor = useColorSetting_DEPRECATED('background');
  // Checklist items may have been completed meanwhile.
  useRefreshOnReturn(refetch);
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={{ backgroundColor }}>
      {sections?.map((section, index) => (
        <ServerSection
          key={index}
          section={section}
          registry={sectionsOfRecap}
          feature="PortfolioRecap"
          service="Content"
        />
      ))}
      <Spacer.V spacing={20} />
    </ScrollView>
  );
};
