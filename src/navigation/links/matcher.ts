import type { StoreAction } from '../../core/store/types';

export type QueryValue = string | number | boolean | undefined;

export type LinkRoute = { path: string; query: Record<string, QueryValue> };

/** What the referral-link service delivers beside the link. */
export type LinkData = Record<string, unknown>;

/** Answers what following the link does, or null for a link of another kind. Has no effect by itself. */
export type LinkMatcher = (link: { route: LinkRoute; params?: LinkData }) => StoreAction | null;

/** The pieces of the path; one that isn't there is undefined, not empty. */
export const segments = ({ path }: LinkRoute) => path.split('/').slice(1);
