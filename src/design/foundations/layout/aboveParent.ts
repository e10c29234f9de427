/**
 * Style of a message that floats above its parent, over the content there. With `bottom: '100%'` it would cover the
 * parent on phones, which leave the parent's padding out of percentages.
 */
export const aboveParent = (gap = 0) =>
  ({ position: 'absolute', top: -gap, left: 20, right: 20, transform: [{ translateY: '-100%' }] }) as const;
