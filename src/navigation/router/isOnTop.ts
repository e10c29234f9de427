import { type Branch, childOf, type Navigator } from './navigator';

/** Whether the route was opened on top of another one. Undefined if the route isn't in this branch. */
export const isOnTop = (navigator: Navigator, branch: Branch, key: string): boolean | undefined => {
  for (const [place, route] of branch.routes.entries()) {
    const isHome = navigator.home === undefined || navigator.home === route.routeName;
    const isAbove = navigator.kind === 'stack' && (place > 0 || !isHome);
    if (route.key === key) return isAbove;
    const child = childOf(navigator, route.routeName);
    const isWithin = child && isOnTop(child, route as Branch, key);
    if (isWithin !== undefined) return isWithin || isAbove;
  }
  return undefined;
};
