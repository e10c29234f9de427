import { type ComponentType, createElement } from 'react';

import { port } from './port';

/** A component that this layer draws and a higher one provides. */
export const slot = <Props extends object>(name: string) => {
  const getComponent = port<() => ComponentType<Props>>(name);
  const Slot = (props: Props) => createElement(getComponent(), props);
  return Object.assign(Slot, {
    fill: (Component: ComponentType<Props>) => getComponent.fill(() => Component),
  });
};
