import { trackEvent } from '../../core/analytics/facade';
import { redactLink } from '../../core/navigation/redactLink';
import { port } from '../../core/port';
import type { Thunk } from '../../core/store/types';
import type { NavigationArea } from '../area';
import { mergeByName } from '../mergeByName';
import type { LinkData, LinkMatcher } from './matcher';
import { getPathParams, parsePath } from './parse';

/** Deep link matchers of all areas, in the order in which they are tried. */
export const matchersInOrder = (areas: NavigationArea[]) =>
  Object.values(mergeByName('place among the links', areas, ({ links }) => links));

export const getLinkMatchers = port<() => readonly LinkMatcher[]>('getLinkMatchers');

/** Action for an app link; null if it matches nothing. */
export const getAction = (url: string, params?: LinkData): Thunk<unknown> | null => {
  const text = getPathParams(url);
  if (text === null) return null;
  const route = parsePath(text);
  for (const match of getLinkMatchers()) {
    const action = match({ route, params });
    if (!action) continue;
    return (dispatch) => {
      void dispatch(trackEvent('processed-deep-link', { url: redactLink(url) }));
      return dispatch(action);
    };
  }
  return null;
};
