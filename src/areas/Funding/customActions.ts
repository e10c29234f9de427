import type { CustomActions } from '../../sdui/uiAction/kinds';
import { startFundingFlow } from './shared/startFundingFlow';

/** The deposits that the service can start. */
export const customActions = {
  NAVIGATE_DEPOSIT: {
    run: (params) => {
      const { individualFundingStrategyKey: destination, accountId = null } = params ?? {};
      if (!destination) return startFundingFlow('default-funding-flow');
      return startFundingFlow('single-strategy-flow', {
        accountId,
        destinationType: 'custom',
        destinations: [{ percent: 100, destination, amount: 0 }],
      });
    },
  },
  NAVIGATE_RECURRING_DEPOSIT: { run: () => startFundingFlow('default-funding-flow', { isRecurring: true }) },
  NAVIGATE_TARGET_PORTFOLIO: { run: () => startFundingFlow('default-funding-flow') },
} satisfies Partial<CustomActions>;
