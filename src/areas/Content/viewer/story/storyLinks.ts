/*
 * Sorts the links that a page in a story follows into those to load, ignore, open outside, run as
 * an app action or refuse. The entry point is decideStoryLink: it drops addresses that don't
 * parse, settles ordinary links, and turns an action link into a UiAction only after the showing
 * page has passed isTrusted. Nothing is opened or run here, since the caller gets a Decision to
 * carry out. Links that make no usable action come back as Error values instead of being thrown.
 */
import { settings } from '../../../../core/config/settings';
import { type Journey, mayNavigateInApp, parseUrl } from '../../../../core/inAppPages';
import { UnreachableCaseError } from '../../../../core/reporting/errors';
import { UiActionType } from '../../../../graphql/generated/schema';
import type { UiAction } from '../../../../sdui/uiAction/types';
import { isCustomUiAction, isNavigateToScreenUiAction } from '../../../../sdui/uiAction/validators';

/** Only story links to this host can be app actions. */
export const velorHost = new URL(settings.sites.main).host;

/**
 * The first group is greedy and ends at the last slash with text behind it, so a path ending in
 * /CUSTOM/a/b gives the type "CUSTOM/a" and the id "b". Without the g flag, test and exec keep no
 * position between calls, which makes it fine to share.
 */
const ACTION_PATH = /\/VELOR-NATIVE-UI-ACTION\/(.+)\/(.+)/;

export const isStoryUiActionUrl = (address: string) => {
  const url = parseUrl(address);
  return url?.host === velorHost && ACTION_PATH.test(url.pathname);
};

type Parsed = { action: UiAction; reason?: undefined } | { action?: undefined; reason: Error };

const kinds = Object.values(UiActionType).join(',');

/** Parses a link as an app action, or returns the reason why it isn't one. */
export const parseStoryUiActionUrl = (address: string): Parsed => {
  const url = parseUrl(address);
  // A failed match falls back to an empty list, leaving type and id undefined, so one check covers
  // a bad address and a bad path. The host is not looked at here; decideStoryLink does that first
  // through isStoryUiActionUrl.
  const [, type, id] = ACTION_PATH.exec(url?.pathname ?? '') ?? [];
  if (!url || !type || !id) {
    const pattern = ACTION_PATH.source.replaceAll('\\/', '/');
    return {
      reason: new Error(`Got invalid storyUiActionUrl "${address}", expected pathname matching "${pattern}"`),
    };
  }
  // The id and the parameters are free text from the address, so the built action goes through its
  // validator before anyone can run it.
  const checked = (action: UiAction, isValid: (action: unknown) => boolean): Parsed =>
    isValid(action)
      ? { action }
      : {
          reason: new Error(
            `Got invalid action from storyUiActionUrl "${address}", expected "${JSON.stringify(action)}" to be a valid ${type} action`,
          ),
        };
  switch (type) {
    case 'NAVIGATE_TO_SCREEN': {
      // Values are strings, and a repeated name keeps its last value: ?a=1&a=2 gives { a: '2' }.
      // Without a query, params stays undefined.
      const params = url.search ? Object.fromEntries(url.searchParams) : undefined;
      const destination = { screenId: id, params };
      return checked({ __typename: 'NavigateToScreenUiAction', destination }, isNavigateToScreenUiAction);
    }
    case 'CUSTOM':
      return checked({ __typename: 'CustomUiAction', customActionId: id }, isCustomUiAction);
    case 'DO_NOTHING':
      return { action: { __typename: 'DoNothingUiAction' } };
    default: {
      // Widened to strings so that includes accepts the raw type. It separates action types that
      // exist in the schema but have no case above from those that don't exist at all.
      const known: string[] = Object.values(UiActionType);
      return {
        reason: known.includes(type)
          ? new Error(
              `Got unsupported storyUiActionUrl "${address}", got unsupported actionType "${type}", expected one of "${kinds}"`,
            )
          : new UnreachableCaseError(
              type,
              `Got invalid storyUiActionUrl "${address}", got unknown actionType "${type}", expected one of "${kinds}"`,
            ),
      };
    }
  }
};

interface LinkSource extends Journey {
  /** Address of the page that is shown now. */
  shown?: string;
}

/** Accepts actions only from the story's own pages: a story can lead to any other page. */
const isTrusted = ({ shown, first, isTopFrame }: LinkSource) => {
  const page = parseUrl(shown ?? '');
  // An origin is scheme, host and port together. If the first address doesn't parse, its origin is
  // undefined and can't equal that of a parsed page.
  return Boolean(page && isTopFrame && (page.host === velorHost || page.origin === parseUrl(first ?? '')?.origin));
};

type Decision =
  | { kind: 'load' | 'ignore' }
  | { kind: 'open outside'; isForeign: boolean }
  | { kind: 'run'; action: UiAction }
  | { kind: 'refuse'; reasons: Error[] };

/** Decides what happens when a page in a story follows a link. */
export const decideStoryLink = (address: string, source: LinkSource): Decision => {
  if (!parseUrl(address)) return { kind: 'ignore' };
  const isForeign = !isTrusted(source);
  // The address that was itself requested is not called foreign, even if the page shown now is.
  if (!isStoryUiActionUrl(address))
    return mayNavigateInApp(address, source)
      ? { kind: 'load' }
      : { kind: 'open outside', isForeign: isForeign && address !== source.requested };
  // Comes before parsing, so a frame inside a page, or a page from elsewhere, can't get an action
  // run.
  if (isForeign)
    return { kind: 'refuse', reasons: [new Error(`A page that is no part of the story asked for ${address}`)] };
  const { action, reason } = parseStoryUiActionUrl(address);
  if (action) return { kind: 'run', action };
  return { kind: 'refuse', reasons: [reason, new Error(`Failed to parse uiAction from ${address}`)] };
};
