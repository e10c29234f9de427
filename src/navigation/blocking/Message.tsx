import type { ReactNode } from 'react';

import { Column } from '../../design/foundations/layout/Layout';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';

export const Message = ({ header, body }: { header?: string; body: ReactNode }) => (
  <Column>
    {header && (
      <>
        <VelorText.Heading3>{header}</VelorText.Heading3>
        <Spacer.V spacing={2} />
      </>
    )}
    <VelorText.BodyOne color="text.secondary">{body}</VelorText.BodyOne>
  </Column>
);
