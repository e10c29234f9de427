import { Children, Fragment, isValidElement, type PropsWithChildren } from 'react';

import { Spacer } from '../../foundations/layout/Spacer';
import { Line } from '../basics/Line';

type DividerProps = { padTop?: boolean; padBottom?: boolean };

export const ListDivider = ({ padTop = true, padBottom = true }: DividerProps) => (
  <>
    {padTop && <Spacer.V spacing={2} />}
    <Line color="divider" />
    {padBottom && <Spacer.V spacing={2} />}
  </>
);

type ListProps = PropsWithChildren<{
  /** -1 omits the line after the last row. */
  useDivider?: boolean | -1;
  useLastItemDivider?: boolean;
  useTopLine?: boolean;
  useBottomPad?: boolean;
}>;

/** A list with lines between its rows. */
export const List = ({
  children,
  useDivider = true,
  useLastItemDivider = true,
  useTopLine = false,
  useBottomPad = true,
}: ListProps) => {
  const rows = Children.toArray(children).filter(isValidElement);
  if (!rows.length) return null;
  return (
    <>
      {useTopLine && <ListDivider />}
      {rows.map((row, place) => {
        const isLast = place === rows.length - 1;
        const isDivided = isLast ? useDivider === true && useLastItemDivider : useDivider;
        return (
          <Fragment key={row.key}>
            {row}
            {isDivided && <ListDivider padBottom={!isLast || useBottomPad} />}
          </Fragment>
        );
      })}
    </>
  );
};
