import type { ReactNode } from 'react';

import { Spacer } from '../../foundations/layout/Spacer';
import { VelorParagraph, VelorText } from '../../foundations/text/Text';
import { useSheetTitleId } from '../modals/sheetTitle';

type DrawerHeaderProps = { title?: ReactNode; subtitle?: string; padBottom?: boolean };

export const DrawerHeader = ({ title, subtitle = '', padBottom = true }: DrawerHeaderProps) => {
  const titleId = useSheetTitleId();
  return (
    <>
      {typeof title === 'string' ? <VelorText.Heading2 nativeID={titleId}>{title}</VelorText.Heading2> : title}
      {subtitle !== '' && (
        <>
          <Spacer.V spacing={1} />
          <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
        </>
      )}
      <Spacer.V spacing={padBottom ? 7 : 2.5} />
    </>
  );
};

export const DrawerText = ({ children }: { children?: ReactNode }) => (
  <VelorParagraph>
    <VelorText.BodyOne color="text.secondary">{children}</VelorText.BodyOne>
  </VelorParagraph>
);
