import { createContext, type PropsWithChildren, useCallback, useContext, useMemo } from 'react';

import { trackEvent } from '../../core/analytics/facade';
import { useDispatch } from '../../core/store/hooks';
import { logFailure } from '../../core/store/logFailure';
import type { Dispatch, StoreState } from '../../core/store/types';
import { CustomUiActionId } from '../../graphql/generated/schema';
import { openLink } from '../../navigation/openLink';
import { mergeJson } from '../../utils/json';
import { useGlobalDrawer } from '../globalDrawer/useGlobalDrawer';
import { getEffect } from './kinds';
import { markPromptAsSeen } from './markPromptAsSeen';
import { isFetchingOnboardingState } from './ports';
import type { HandleUiAction, UiAction } from './types';
import { isCustomUiAction } from './validators';

type Override = { handleUiAction?: HandleUiAction };

const OverrideContext = createContext<Override>({});

/** Overrides how a subtree handles actions. The handler must pass actions that it doesn't handle to the outer one. */
export const SduiUiActionProvider = ({ handleUiAction, children }: PropsWithChildren<Override>) => (
  <OverrideContext.Provider value={useMemo(() => ({ handleUiAction }), [handleUiAction])}>
    {children}
  </OverrideContext.Provider>
);

/**
 * The only way to run an action from the service: sends its event, marks its prompt as seen, and then runs its effect.
 */
export const useHandleUiAction = (): HandleUiAction => {
  const dispatch = useDispatch();
  const { openDrawer } = useGlobalDrawer();
  const { handleUiAction: override } = useContext(OverrideContext);
  return useCallback(
    (action, properties, parameters) => {
      if (!action) return undefined;
      const { analyticsEvent, promptSeenEvent } = action;
      if (analyticsEvent?.eventName) {
        void dispatch(trackEvent(analyticsEvent.eventName, mergeJson(analyticsEvent.properties, properties)));
      }
      if (promptSeenEvent?.promptId) void dispatch(markPromptAsSeen(promptSeenEvent.promptId));

      if (override) return override(action, properties, parameters);
      const effect = getEffect(action, { openDrawer, properties, parameters });
      const outcome = effect && dispatch(effect);
      // Most callers don't wait for the result.
      void logFailure(outcome, 'An action of the service failed');
      return outcome;
    },
    [dispatch, openDrawer, override],
  );
};

export const handleExternalLink = (uri: string, dispatch: Dispatch) => dispatch(openLink(uri));

/** Whether a button with this action shows a loading state. */
export const getLoadingStateForHandledUiAction = (state: StoreState, action: UiAction | null | undefined) =>
  isCustomUiAction(action) &&
  action.customActionId === CustomUiActionId.CONTINUE_ONBOARDING &&
  isFetchingOnboardingState(state);
