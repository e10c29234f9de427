import type { SliceReducer } from '../core/store/types';
import type { LinkMatcher } from './links/matcher';
import type { RouteMap } from './router/navigator';

export const signedInTabScreens = ['Home', 'Inbox', 'Add', 'Rewards', 'Account'] as const;

export type TabName = (typeof signedInTabScreens)[number];

/** Part of an area's registration that navigation reads. */
export type NavigationArea = {
  /** Named in the error when two areas register the same thing. */
  name: string;
  // One list holds the reducers of all areas, so their state types can't be told apart.
  slices?: Record<string, SliceReducer<any>>;
  routes?: {
    /** Replace the whole app: lock screens, blocking pages, and the signed-in and signed-out branches. */
    main?: RouteMap;
    /** Open above everything else. */
    modal?: RouteMap;
    signedOut?: RouteMap;
    tabs?: Partial<Record<TabName, RouteMap[string]>>;
    /** Pages inside the Home and Account tabs. */
    home?: RouteMap;
    account?: RouteMap;
    signedIn?: RouteMap;
  };
  /** Removed routes that the service still sends: navigating there does nothing. */
  formerRoutes?: readonly string[];
  /** Deep link matchers. The lowest number is tried first; named keys come after the numbers. */
  links?: Record<number | string, LinkMatcher>;
  badges?: Partial<Record<TabName, readonly string[]>>;
  /** Implements ports of lower layers. */
  fillPorts?: () => void;
};
