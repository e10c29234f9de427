import { type ComponentType, createElement, type ReactNode, useState } from 'react';

import { laterCode, useArrival } from './laterCode';

/**
 * A part of a page whose code is loaded when it is first drawn: `lazyPart(() => import('./Menu'), 'Menu')`.
 * Until then `meanwhile` is drawn: nothing, an element, or what a function makes of the part's properties.
 */
export const lazyPart = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  meanwhile: ReactNode | ((props: Props) => ReactNode) = null,
) => {
  const code = laterCode(async () => (await load())[name]);
  const LazyPart = (props: Props) => {
    const [loading] = useState(code.load);
    const Part = useArrival(loading, code.peek());
    if (Part) return createElement(Part, props);
    return typeof meanwhile === 'function' ? meanwhile(props) : meanwhile;
  };
  return LazyPart;
};
