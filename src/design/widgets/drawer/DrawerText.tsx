import type { ReactNode } from 'react';

import { Spacer } from '../../foundations/layout/Spacer';
import { VelorParagraph, VelorText } from '../../foundations/text/Text';

type DrawerHeaderProps = { title?: ReactNode; subtitle?: string; padBottom?: boolean };

export const DrawerHeader = ({ title, subtitle = '', padBottom = true }: DrawerHeaderProps) => (
  <>
    {typeof title === 'string' ? <VelorText.Heading2>{title}</VelorText.Heading2> : title}
    {subtitle !== '' && (
      <>
        <Spacer.V spacing={1} />
        <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
      </>
    )}
    <Spacer.V spacing={padBottom ? 7 : 2.5} />
  </>
);

export const DrawerText = ({ children }: { children?: ReactNode }) => (
  <VelorParagraph>
    <VelorText.BodyOne color="text.secondary">{children}</VelorText.BodyOne>
  </VelorParagraph>
);
