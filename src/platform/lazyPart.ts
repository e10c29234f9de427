import { type ComponentType, createElement, type ReactNode, useState } from 'react';

import { laterCode, useArrival } from './laterCode';

/**
 * A part of a page whose code is loaded when it is first drawn: `lazyPart(() => import('./Menu'), 'Menu')`.
 * Until it is there, nothing or the given element is drawn.
 */
export const lazyPart = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  meanwhile: ReactNode = null,
) => {
  const code = laterCode(async () => (await load())[name]);
  const LazyPart = (props: Props) => {
    const [loading] = useState(code.load);
    const Part = useArrival(loading, code.peek());
    return Part ? createElement(Part, props) : meanwhile;
  };
  return LazyPart;
};
