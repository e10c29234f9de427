import { type ComponentType, createElement, type ReactNode, useState } from 'react';

import { laterCode, useArrival } from './laterCode';

/**
 * Component whose code loads at its first render: `lazyPart(() => import('./Menu'), 'Menu')`. Renders `meanwhile` until
 * then.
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
