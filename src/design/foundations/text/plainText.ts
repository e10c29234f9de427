import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** Text of children if they contain nothing else. `Buy {name}` consists of several children. */
export const plainText = (children: ReactNode) => {
  const pieces = Children.toArray(children);
  const isText = pieces.length > 0 && pieces.every((piece) => typeof piece === 'string' || typeof piece === 'number');
  return isText ? pieces.join('') : undefined;
};

/** All text inside the children, including nested elements. Used for screen readers. */
export const textWithin = (children: ReactNode): string =>
  Children.toArray(children)
    .map((piece) => (isValidElement<PropsWithChildren>(piece) ? textWithin(piece.props.children) : plainText(piece)))
    .join('');
