import type { StoreAction } from '../../core/store/types';

export type QueryValue = string | number | boolean | undefined;

export type LinkRoute = { path: string; query: Record<string, QueryValue> };

/** Data that the referral-link service sends with a link. */
export type LinkData = Record<string, unknown>;

/** Returns the action for a link, or null if the link is of another kind. Must have no side effects. */
export type LinkMatcher = (link: { route: LinkRoute; params?: LinkData }) => StoreAction | null;

/** Parts of the path. A missing part is undefined, not an empty string. */
export const segments = ({ path }: LinkRoute) => path.split('/').slice(1);
