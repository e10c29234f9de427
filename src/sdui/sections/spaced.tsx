import type { ComponentType } from 'react';

import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../design/foundations/layout/SectionSeparator';

type SpacedSectionProps<Section> = { section: Section; sectionContainerProps: SectionContainerProps };

/** Adds a gap below a section, except for the last one. */
export const spaced = <Section extends object>(Content: ComponentType<{ section: Section }>) =>
  function SpacedSection({ section, sectionContainerProps }: SpacedSectionProps<Section>) {
    return (
      <SectionSeparatorContainer {...sectionContainerProps}>
        <Content section={section} />
      </SectionSeparatorContainer>
    );
  };
