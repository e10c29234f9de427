import type { PropsWithChildren, ReactNode } from 'react';

import { VelorText } from '../../../foundations/text/Text';
import { Cell, ListCell, ListContent, ListHeader, ListRow } from '../Cell';
import { ListText } from '../ListText';

type GridFullProps = { header?: string; title?: ReactNode; subtitle?: ReactNode };

export const GridFull = ({ header, title, subtitle }: GridFullProps) => (
  <Cell overline={header} overlineColor="text.tertiary" minHeight={84}>
    <ListText title={title} subtitle={subtitle} />
  </Cell>
);

export const GridRow = ({ children }: PropsWithChildren) => <ListRow minHeight={64}>{children}</ListRow>;

export const GridItem = ({ title, subtitle }: { title?: string; subtitle?: ReactNode }) => (
  <ListCell>
    <ListHeader>
      <VelorText.Overline color="text.tertiary">{title}</VelorText.Overline>
    </ListHeader>
    <ListContent>
      <VelorText.SubtitleOne color="text.primary">{subtitle}</VelorText.SubtitleOne>
    </ListContent>
  </ListCell>
);
