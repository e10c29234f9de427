import type { RecordAction } from '../core/store/types';
import type { LinkMatcher } from './links/matcher';
import type { RouteMap } from './router/navigator';

/** The tabs from left to right. */
export const signedInTabScreens = ['Home', 'Inbox', 'Add', 'Rewards', 'Account'] as const;

export type TabName = (typeof signedInTabScreens)[number];

/** What stands at a place of an order that is fixed for the whole app: each place belongs to one area. */
export type Placed<T> = Record<number, T>;

// The reducers of all areas go into one list, so their states can't be told apart here.
// oxlint-disable-next-line typescript/no-explicit-any
export type Slice = { at: number; reducer: (state: any, action: RecordAction) => unknown };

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
  /** Deep links: of several that match, the one with the lowest place is followed. */
  links?: Placed<LinkMatcher>;
  badges?: Partial<Record<TabName, readonly string[]>>;
  /** Gives the layers below what they ask of this area. */
  fillPorts?: () => void;
};
