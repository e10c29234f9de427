import type { ComponentType } from 'react';

import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../design/foundations/layout/SectionSeparator';

type SpacedSectionProps<Section> = { section: Section; sectionContainerProps: SectionContainerProps };

/** A section with a gap beneath it, unless it is the last. */
export const spaced = <Section extends object>(Content: ComponentType<{ section: Section }>) =>
  function SpacedSection({ section, sectionContainerProps }: SpacedSectionProps<Section>) {
    return (
      <SectionSeparatorContainer {...sectionContainerProps}>
        <Content section={section} />
      </SectionSeparatorContainer>
    );
  };
