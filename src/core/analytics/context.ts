import { createSelector } from '@reduxjs/toolkit';

import { getVelorAnonymousUserKey } from '../flags/cache';
import { getCurrentRoute } from '../navigation/queries';
import type { Params } from '../navigation/types';
import { analyticsLogger } from '../reporting/loggers';
import { attribution } from '../signIn/attribution';
import type { StoreState } from '../store/types';

/** The signed-in user as analytics sees it. */
export interface MarketingProperties {
  cuid: string;
  email: string;
  userState: string;
}

/** The route parameters that may leave the app as they are. */
export const ANALYTICS_ROUTE_PARAM_ALLOWLIST = [
  'accountId',
  'strategyKey',
  'sectionGroupId',
  'sectionId',
  'assetType',
  'retirementType',
  'step',
];

export const sanitizationMarker = '***sanitized***';

export const getAnalyticsScreenParams = (params?: Params, allowed = ANALYTICS_ROUTE_PARAM_ALLOWLIST): Params =>
  Object.fromEntries(
    Object.entries(params ?? {}).map(([key, value]) => [key, allowed.includes(key) ? value : sanitizationMarker]),
  );

export const selectUser = (state: StoreState) => state.user?.user;

export const getUserMarketingProperties = (state: StoreState): MarketingProperties => {
  const user = selectUser(state);
  return { cuid: user?.userId ?? '', email: user?.email ?? '', userState: user?.state ?? 'unregistered' };
};

const selectCurrentRoute = (state: StoreState) => getCurrentRoute(state.nav);

export const selectCurrentScreenAnalyticsParams = createSelector([selectCurrentRoute], (route) =>
  getAnalyticsScreenParams(route?.params),
);

/** Where and by whom a feature flag is read. */
export const selectExposureClientContext = createSelector(
  [selectCurrentRoute, (state: StoreState) => selectUser(state)?.state, selectCurrentScreenAnalyticsParams],
  (route, userState, currentScreenParams) => ({
    userState,
    currentScreen: route?.routeName || undefined,
    currentScreenParams,
  }),
);

/** The key that follows a user from before the sign-up. */
export const getVelorUserKey = async ({ cuid }: MarketingProperties) => cuid || getVelorAnonymousUserKey();

export const getAttributionProperties = async () => {
  const info = await attribution.getStoredAttributionInfo();
  return info?.attributedStrategyKey ? { attributedStrategyKey: info.attributedStrategyKey } : {};
};

export const logAnalytics = (text: string, ...values: unknown[]) => analyticsLogger.debug('Analytics', text, ...values);
