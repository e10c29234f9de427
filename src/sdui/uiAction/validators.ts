import type { CustomUiActionId } from '../../graphql/generated/schema';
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

// `Object.values(CustomUiActionId)` would load all enumerations of the schema at the start.
const customActionIds: Record<CustomUiActionId, true> = {
  CANCEL_ACATS_TRANSFER: true,
  CONTINUE_FLOW: true,
  CONTINUE_IRA_ROLLOVER: true,
  CONTINUE_ONBOARDING: true,
  DISMISS_ACTION: true,
  ENABLE_CASH: true,
  ENTER_LEVELFILL_FLOW: true,
  NAVIGATE_CONTENT_VIDEO_VIEW: true,
  NAVIGATE_DEPOSIT: true,
  NAVIGATE_FORCE_HOME: true,
  NAVIGATE_RECURRING_DEPOSIT: true,
  NAVIGATE_RETIREMENT_ROLLOVER_BASE_IRA: true,
  NAVIGATE_RETIREMENT_START: true,
  NAVIGATE_RETIREMENT_SUBMIT_ROLLOVER_INTENT: true,
  NAVIGATE_TARGET_PORTFOLIO: true,
  OPEN_CRM_CHAT: true,
  START_WITHDRAWAL_FROM_SINGLE_STRATEGY: true,
  TOGGLE_ACTION: true,
  UPDATE_APP_VERSION: true,
};

type Custom = UiActionOf<'CustomUiAction'> & { customActionId: CustomUiActionId };

export const isCustomUiAction = (action: unknown): action is Custom =>
  isJsonObject(action) &&
  action.__typename === 'CustomUiAction' &&
  typeof action.customActionId === 'string' &&
  Object.hasOwn(customActionIds, action.customActionId);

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
