import { type ComponentType, createElement, type ReactNode, useState } from 'react';

import { lazyCode, usePromise } from './lazyCode';

/**
 * Component whose code loads at its first render: `lazyComponent(() => import('./Menu'), 'Menu')`. Until then it renders
 * `meanwhile`: nothing, an element, or the result of a function of its props.
 */
export const lazyComponent = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  meanwhile: ReactNode | ((props: Props) => ReactNode) = null,
) => {
  const code = lazyCode(async () => (await load())[name]);
  const LazyPart = (props: Props) => {
    const [loading] = useState(code.load);
    const Part = usePromise(loading, code.peek());
    if (Part) return createElement(Part, props);
    return typeof meanwhile === 'function' ? meanwhile(props) : meanwhile;
  };
  return LazyPart;
};
