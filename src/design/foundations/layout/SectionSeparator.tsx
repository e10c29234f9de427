import type { PropsWithChildren } from 'react';

import { Spacer } from './Spacer';

type Spacing = { spacing?: number };

export const SectionSeparatorSpacer = ({ spacing = 7 }: Spacing) => <Spacer.V spacing={spacing} />;

export const SectionSeparator = ({ spacing }: Spacing) => (
  <>
    <SectionSeparatorSpacer spacing={spacing} />
    <Spacer.V spacing={0.25} variant="divider" />
    <SectionSeparatorSpacer spacing={spacing} />
  </>
);

export type SectionContainerProps = Spacing & { isLast?: boolean };

export const SectionSeparatorContainer = ({ isLast, spacing, children }: PropsWithChildren<SectionContainerProps>) => (
  <>
    {children}
    {!isLast && <SectionSeparatorSpacer spacing={spacing} />}
  </>
);
