import { trackEvent } from '../../core/analytics/facade';
import { gotoHomeTab, goToUniversalContent } from '../../core/navigation/places';
import { continueOnboarding, startAccountOpeningForOnboarding } from '../../core/ports';
import { openAppStore } from '../../navigation/blocking/openAppStore';
import { isJsonObject } from '../../sdui/json';
import type { CustomAction, CustomActions } from '../../sdui/uiAction/kinds';
import { commands } from './commands';

const deposit: CustomAction['run'] = (params) => {
  const { individualFundingStrategyKey: destination, accountId = null } = params ?? {};
  if (!destination) return commands.startFundingFlow('default-funding-flow');
  return commands.startFundingFlow('single-strategy-flow', {
    accountId,
    destinationType: 'custom',
    destinations: [{ percent: 100, destination, amount: 0 }],
  });
};

const withdraw: CustomAction['run'] = (params, { openDrawer, properties }) => {
  if (!params?.strategyKey) return undefined;
  const { strategyKey, tutorial } = params;
  if (!tutorial) return commands.goToWithdraw(params);
  return (dispatch) => {
    const { currentScreen } = properties ?? {};
    void dispatch(trackEvent('viewed-withdrawal-tutorial', { currentScreen, source: strategyKey, tutorial_screen: 1 }));
    openDrawer('withdrawalTutorial', {
      strategyKey,
      onCompleteTutorial: () => dispatch(commands.goToWithdraw(params)),
    });
  };
};

const continueRollover: CustomAction['run'] = (params, { parameters }) => {
  const known = params?.rolloverAccountInfo;
  return commands.continueIRARollover({ rolloverAccountInfo: { ...(isJsonObject(known) && known), ...parameters } });
};

/** Screens with a way of their own for these take them before they come here. */
const nothing: CustomAction = { run: () => {} };

/** What the service can ask for beyond opening a page, a link or a drawer. */
export const customActions: CustomActions = {
  NAVIGATE_FORCE_HOME: { run: gotoHomeTab },
  NAVIGATE_CONTENT_VIDEO_VIEW: {
    needs: ['contentId'],
    run: (params) =>
      goToUniversalContent({
        universalContentId: params?.contentId as string,
        entryPoint: (params?.entryPoint ?? 'unknown_entry_point') as string,
      }),
  },
  UPDATE_APP_VERSION: { run: () => void openAppStore() },

  CONTINUE_ONBOARDING: { run: () => continueOnboarding() },
  NAVIGATE_RETIREMENT_START: { run: () => startAccountOpeningForOnboarding('ira') },

  NAVIGATE_DEPOSIT: { run: deposit },
  NAVIGATE_RECURRING_DEPOSIT: { run: () => commands.startFundingFlow('default-funding-flow', { isRecurring: true }) },
  NAVIGATE_TARGET_PORTFOLIO: { run: () => commands.startFundingFlow('default-funding-flow') },
  ENTER_LEVELFILL_FLOW: {
    needs: ['accountId'],
    run: (params) => commands.enterLevelfillFlowByAccountId(params?.accountId),
  },
  START_WITHDRAWAL_FROM_SINGLE_STRATEGY: { run: withdraw },

  NAVIGATE_RETIREMENT_SUBMIT_ROLLOVER_INTENT: { run: () => commands.submitRolloverIntent() },
  NAVIGATE_RETIREMENT_ROLLOVER_BASE_IRA: { run: (params) => commands.submitACATSTransfer(params) },
  CANCEL_ACATS_TRANSFER: {
    needs: ['acatsControlNumber'],
    run: (params) => commands.cancelACATSTransfer(params?.acatsControlNumber),
  },
  CONTINUE_IRA_ROLLOVER: { needs: [], run: continueRollover },

  OPEN_CRM_CHAT: { run: (params) => (params?.startNewChat === true ? commands.openNewChat() : commands.openChat()) },

  CONTINUE_FLOW: nothing,
  DISMISS_ACTION: nothing,
  ENABLE_CASH: nothing,
  TOGGLE_ACTION: nothing,
};
