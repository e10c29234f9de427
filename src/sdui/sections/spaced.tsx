import type { ComponentType } from 'react';

import { SectionSeparatorContainer } from '../../design/foundations/layout/SectionSeparator';

/** A section with a gap beneath it, unless it is the last. */
export const spaced = <Section extends object>(Content: ComponentType<{ section: Section }>, spacing?: number) =>
  function SpacedSection({ section, isLast }: { section: Section; isLast: boolean }) {
    return (
      <SectionSeparatorContainer isLast={isLast} spacing={spacing}>
        <Content section={section} />
      </SectionSeparatorContainer>
    );
  };
