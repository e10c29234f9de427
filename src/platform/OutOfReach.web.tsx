import type { PropsWithChildren } from 'react';

const fill = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;

/** Keeps what it holds as it is, but out of reach of touches, the keyboard and readers for as long as asked. */
export const OutOfReach = ({ when, children }: PropsWithChildren<{ when: boolean }>) => (
  <div style={fill} inert={when}>
    {children}
  </div>
);
