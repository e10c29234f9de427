import { trackEvent } from '../../core/analytics/facade';
import type { Thunk } from '../../core/store/types';
import type { Feature } from '../../navigation/feature';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { fetchStrategyInfoSlim, gotoStrategy, isStrategyKeyValid } from '../notBuilt';
import { notBuiltPages, notBuiltSlice } from '../NotBuiltPage';

const strategyScreens = ['Strategy/CashV2', 'Strategy/Cash', 'Strategy'];

const openStrategy =
  (strategyKey: string): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    await dispatch(fetchStrategyInfoSlim());
    const isKnown = isStrategyKeyValid(getState(), strategyKey);
    return dispatch(isKnown ? gotoStrategy(strategyKey) : trackEvent('strategy-deep-link-not-found', { strategyKey }));
  };

const tryStrategy: LinkMatcher = ({ route }) => {
  const [area, strategyKey] = segments(route);
  return area === 'strategy' && strategyKey ? openStrategy(strategyKey) : null;
};

export const strategy: Feature = {
  slices: { strategy: notBuiltSlice(33) },
  routes: { signedIn: { 10: notBuiltPages(strategyScreens), 13: notBuiltPages(['Uplands']) } },
  routeNames: { signedIn: { 9: ['Uplands'], 10: strategyScreens } },
  links: { 14: tryStrategy },
};
