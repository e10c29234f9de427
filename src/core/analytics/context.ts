import { createSelector } from '@reduxjs/toolkit';

import { getVelorAnonymousUserKey } from '../flags/cache';
import { getCurrentRoute } from '../navigation/queries';
import type { Params } from '../navigation/types';
import { analyticsLogger } from '../reporting/loggers';
import { attribution } from '../signIn/attribution';
import type { StoreState } from '../store/types';

/** User properties for analytics. */
export interface MarketingProperties {
  cuid: string;
  email: string;
  userState: string;
}

/** Route parameters that may be sent to analytics unchanged. */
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

type ExposedRoute = ReturnType<typeof getCurrentRoute>;

// Memoized by route, not by store state: the standalone navigator changes route without a store update.
const exposureClientContext = createSelector(
  [(route: ExposedRoute) => route, (_: ExposedRoute, userState?: string) => userState],
  (route, userState) => ({
    userState,
    currentScreen: route?.routeName || undefined,
    currentScreenParams: getAnalyticsScreenParams(route?.params),
  }),
);

/** Screen and user state that are sent with a feature flag's exposure. */
export const selectExposureClientContext = (state: StoreState) =>
  exposureClientContext(getCurrentRoute(state.nav), selectUser(state)?.state);

/** Key that identifies a user, also from before the sign-up. */
export const getVelorUserKey = async ({ cuid }: MarketingProperties) => cuid || getVelorAnonymousUserKey();

export const getAttributionProperties = async () => {
  const info = await attribution.getStoredAttributionInfo();
  return info?.attributedStrategyKey ? { attributedStrategyKey: info.attributedStrategyKey } : {};
};

export const logAnalytics = (text: string, ...values: unknown[]) => analyticsLogger.debug('Analytics', text, ...values);
