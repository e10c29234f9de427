import type { RecordAction } from '../core/store/types';
import type { LinkMatcher } from './links/matcher';
import type { RouteMap } from './router/navigator';

/** The tabs from left to right. */
export const signedInTabScreens = ['Home', 'Inbox', 'Add', 'Rewards', 'Account'] as const;

export type TabName = (typeof signedInTabScreens)[number];

export type Slice = {
  /** Its place in the order of the store. Those without one come last. */
  at?: number;
  // The reducers of all areas go into one list, so their states can't be told apart here.
  // oxlint-disable-next-line typescript/no-explicit-any
  reducer: (state: any, action: RecordAction) => unknown;
};

/** What navigation reads of an area. */
export type NavigationArea = {
  /** Said when two areas give the same thing. */
  name: string;
  slices?: Record<string, Slice>;
  routes?: {
    /** What is drawn in place of the whole app: locks, blocking pages, the two branches. */
    main?: RouteMap;
    /** Over everything else. */
    modal?: RouteMap;
    signedOut?: RouteMap;
    tabs?: Partial<Record<TabName, RouteMap[string]>>;
    /** The pages within the tab "Home" and within the tab "Account". */
    home?: RouteMap;
    account?: RouteMap;
    signedIn?: RouteMap;
  };
  /** Names that the service still sends though their pages are gone: going there changes nothing. */
  formerRoutes?: readonly string[];
  /** Deep links. Of several that match, the one with the lowest place is followed; those under a name come after. */
  links?: Record<number | string, LinkMatcher>;
  badges?: Partial<Record<TabName, readonly string[]>>;
  /** Gives the layers below what they ask of this area. */
  fillPorts?: () => void;
};
