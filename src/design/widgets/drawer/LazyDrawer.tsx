import { type ComponentType, createElement, useState } from 'react';

import { lazyComponent } from '../../../utils/lazyComponent';

/** A drawer whose code loads when it first opens: `lazyDrawer(() => import('./Choices'), 'Choices')`. */
export const lazyDrawer = <Name extends string, Props extends { show: boolean }>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) => {
  const Opened = lazyComponent(load, name);
  return function LaterDrawer(props: Props) {
    const [wasShown, setWasShown] = useState(props.show);
    if (props.show && !wasShown) setWasShown(true);
    return wasShown && createElement(Opened, props);
  };
};

/** Lazy version of `Drawer`, for components on the first page. */
export const LazyDrawer = lazyDrawer(() => import('./DrawerModal'), 'DrawerModal');
