import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** The text of children that are nothing but text: `Buy {name}` comes in pieces. */
export const plainText = (children: ReactNode) => {
  const pieces = Children.toArray(children);
  const isText = pieces.length > 0 && pieces.every((piece) => typeof piece === 'string' || typeof piece === 'number');
  return isText ? pieces.join('') : undefined;
};

/** All text that is written out in children, whatever it stands in: what readers are to be told. */
export const textWithin = (children: ReactNode): string =>
  Children.toArray(children)
    .map((piece) => (isValidElement<PropsWithChildren>(piece) ? textWithin(piece.props.children) : plainText(piece)))
    .join('');
