import { type ComponentType, createElement } from 'react';

import { port } from './port';

/** Declares a component that core renders and a higher layer implements. */
export const slot = <Props extends object>(name: string) => {
  const getComponent = port<() => ComponentType<Props>>(name);
  const Slot = (props: Props) => createElement(getComponent(), props);
  return Object.assign(Slot, {
    fill: (Component: ComponentType<Props>) => getComponent.fill(() => Component),
  });
};
