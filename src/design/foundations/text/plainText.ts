import { Children, type ReactNode } from 'react';

/** The text of children that are nothing but text: `Buy {name}` comes in pieces. */
export const plainText = (children: ReactNode) => {
  const pieces = Children.toArray(children);
  const isText = pieces.length > 0 && pieces.every((piece) => typeof piece === 'string' || typeof piece === 'number');
  return isText ? pieces.join('') : undefined;
};
