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

type ExposedRoute = ReturnType<typeof getCurrentRoute>;

// Kept by route rather than by state: the self-contained navigator moves on without a change of the store.
const exposureClientContext = createSelector(
  [(route: ExposedRoute) => route, (_: ExposedRoute, userState?: string) => userState],
  (route, userState) => ({
    userState,
    currentScreen: route?.routeName || undefined,
    currentScreenParams: getAnalyticsScreenParams(route?.params),
  }),
);

/** Where and by whom a feature flag is read. */
export const selectExposureClientContext = (state: StoreState) =>
  exposureClientContext(getCurrentRoute(state.nav), selectUser(state)?.state);

/** The key that follows a user from before the sign-up. */
export const getVelorUserKey = async ({ cuid }: MarketingProperties) => cuid || getVelorAnonymousUserKey();

export const getAttributionProperties = async () => {
  const info = await attribution.getStoredAttributionInfo();
  return info?.attributedStrategyKey ? { attributedStrategyKey: info.attributedStrategyKey } : {};
};

export const logAnalytics = (text: string, ...values: unknown[]) => analyticsLogger.debug('Analytics', text, ...values);
