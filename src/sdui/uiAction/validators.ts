import { CustomUiActionId } from '../../graphql/generated/schema';
import { isValidScreen } from '../../navigation/routeNames';
import { isJsonObject, type JsonObject } from '../../utils/json';
import type { UiActionOf } from './types';

// Accept any value, because they also check data that may not be an action.

type Navigation = UiActionOf<'NavigateToScreenUiAction'> & {
  destination: { screenId: string; params?: JsonObject | null };
};

export const isNavigateToScreenUiAction = (action: unknown): action is Navigation => {
  if (!isJsonObject(action) || action.__typename !== 'NavigateToScreenUiAction') return false;
  const { destination } = action;
  if (!isJsonObject(destination) || typeof destination.screenId !== 'string') return false;
  return isValidScreen(destination.screenId) && (!destination.params || isJsonObject(destination.params));
};

const customActionIds: readonly unknown[] = Object.values(CustomUiActionId);

type Custom = UiActionOf<'CustomUiAction'> & { customActionId: CustomUiActionId };

export const isCustomUiAction = (action: unknown): action is Custom =>
  isJsonObject(action) && action.__typename === 'CustomUiAction' && customActionIds.includes(action.customActionId);

type ExternalLink = UiActionOf<'NavigateToExternalLinkUiAction'> & { uri: string };

export const isNavigateToExternalLinkUiAction = (action: unknown): action is ExternalLink =>
  isJsonObject(action) && action.__typename === 'NavigateToExternalLinkUiAction' && typeof action.uri === 'string';

type FundingStart = UiActionOf<'StartFundingFlowUiAction'> & { fundingFlow: string; params?: JsonObject | null };

export const isStartFundingFlowUiAction = (action: unknown): action is FundingStart =>
  isJsonObject(action) &&
  action.__typename === 'StartFundingFlowUiAction' &&
  typeof action.fundingFlow === 'string' &&
  (action.params == null || isJsonObject(action.params)) &&
  (action.analyticsEvent == null || isJsonObject(action.analyticsEvent));

type DrawerOpening = UiActionOf<'OpenDrawerUiAction'> & { drawer: { drawerId: string; props?: JsonObject } };

export const checkOpenDrawerUiAction = (action: unknown): action is DrawerOpening => {
  if (!isJsonObject(action) || action.__typename !== 'OpenDrawerUiAction' || !isJsonObject(action.drawer)) return false;
  const { drawerId, props } = action.drawer;
  return typeof drawerId === 'string' && drawerId !== '' && (props == null || isJsonObject(props));
};
