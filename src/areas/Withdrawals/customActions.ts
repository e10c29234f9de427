import { trackEvent } from '../../core/analytics/facade';
import type { CustomActions } from '../../sdui/uiAction/kinds';
import { goToWithdraw } from './shared/goToWithdraw';

/** Actions by which the service starts a withdrawal from one strategy. */
export const customActions = {
  START_WITHDRAWAL_FROM_SINGLE_STRATEGY: {
    run: (params, { openDrawer, properties }) => {
      if (!params?.strategyKey) return undefined;
      const { strategyKey, tutorial } = params;
      if (!tutorial) return goToWithdraw(params);
      return (dispatch) => {
        const { currentScreen } = properties ?? {};
        void dispatch(
          trackEvent('viewed-withdrawal-tutorial', { currentScreen, source: strategyKey, tutorial_screen: 1 }),
        );
        openDrawer('withdrawalTutorial', { strategyKey, onCompleteTutorial: () => dispatch(goToWithdraw(params)) });
      };
    },
  },
} satisfies Partial<CustomActions>;
