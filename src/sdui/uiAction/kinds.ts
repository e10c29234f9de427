import { goto, gotoByName } from '../../core/navigation/commands';
import { throwErrorSafe, UnreachableCaseError } from '../../core/reporting/errors';
import type { StoreAction } from '../../core/store/types';
import type { CustomUiActionId } from '../../graphql/generated/schema';
import { gotoGlobalModal, isModalType } from '../../navigation/globalModal';
import { openLink } from '../../navigation/openLink';
import { isJsonObject, type JsonObject, ownValue } from '../../utils/json';
import type { OpenDrawer } from '../globalDrawer/useGlobalDrawer';
import { getCustomActions, startSduiFundingFlow } from './ports';
import type { UiAction, UiActionKind, UiActionOf } from './types';
import {
  checkOpenDrawerUiAction,
  isCustomUiAction,
  isNavigateToExternalLinkUiAction,
  isNavigateToScreenUiAction,
  isStartFundingFlowUiAction,
} from './validators';

type ActionContext = {
  openDrawer: OpenDrawer;
  properties?: JsonObject;
  parameters?: JsonObject;
};

/** Action to dispatch, if any. */
type Effect = StoreAction | void;

type Run<Action> = (action: Action, context: ActionContext) => Effect;

type CustomAction = {
  /** Required parameters. Without them, the action is malformed. */
  needs?: readonly string[];
  run: (params: JsonObject | undefined, context: ActionContext) => Effect;
};

export type CustomActions = Record<CustomUiActionId, CustomAction>;

const reportMalformed = (action: UiAction) =>
  throwErrorSafe(new Error(`Got improperly formatted ${action.__typename} action: ${JSON.stringify(action)}`));

const checked =
  <Action extends UiAction>(isValid: (action: unknown) => action is Action, run: Run<Action>): Run<UiAction> =>
  (action, context) =>
    isValid(action) ? run(action, context) : reportMalformed(action);

const runCustom = checked(isCustomUiAction, (action, context) => {
  const { customActionId } = action;
  const custom = ownValue(getCustomActions(), customActionId);
  if (!custom) {
    const message = `Unsupported CUSTOM action id: ${customActionId}`;
    return throwErrorSafe(new UnreachableCaseError(customActionId, message));
  }
  const params = isJsonObject(action.params) ? action.params : undefined;
  const isComplete = !custom.needs || (params && custom.needs.every((key) => params[key] != null));
  if (!isComplete) return reportMalformed(action);
  return custom.run(params, context);
});

const kinds: { [Kind in UiActionKind]: Run<UiActionOf<Kind>> } = {
  NavigateToScreenUiAction: checked(isNavigateToScreenUiAction, ({ destination: { screenId, params } }) =>
    gotoByName(screenId, { ...params }),
  ),
  CustomUiAction: runCustom,
  NavigateToExternalLinkUiAction: checked(isNavigateToExternalLinkUiAction, ({ uri }) => openLink(uri)),
  NavigateToSectionGroupStrategyScreenUiAction: ({ __typename }) =>
    throwErrorSafe(
      new Error(
        `UiActionType not supported by useHandleGlobalUiAction: "${__typename}".       ` +
          'Did you mean to specify a different action type, or use a screen specific uiAction handler?',
      ),
    ),
  StartFundingFlowUiAction: checked(isStartFundingFlowUiAction, ({ fundingFlow, params }) =>
    startSduiFundingFlow(fundingFlow, params ?? undefined),
  ),
  OpenDrawerUiAction: checked(checkOpenDrawerUiAction, ({ drawer: { drawerId, props } }, { openDrawer }) =>
    openDrawer(drawerId, props ?? undefined),
  ),
  OpenRichTextDrawerUiAction: ({ richText }, { openDrawer }) => openDrawer('richTextDrawer', { richText }),
  PlayVideoUiAction: ({ videoUrl }) => goto('FullScreenVideo', { videoUrl }),
  OpenGlobalModalUiAction: ({ modalType }) =>
    isModalType(modalType)
      ? gotoGlobalModal(modalType)
      : throwErrorSafe(new Error(`Got invalid global modal type: ${modalType}`)),
  DoNothingUiAction: () => {},
};

/** Default effect of an action, if the screen doesn't override it. */
export const getEffect = (action: UiAction, context: ActionContext): Effect => {
  const run = ownValue<Run<never>>(kinds, action.__typename);
  if (run) return run(action as never, context);
  const message = `UiActionType not supported: ${action.__typename}`;
  return throwErrorSafe(new UnreachableCaseError(action.__typename, message));
};
