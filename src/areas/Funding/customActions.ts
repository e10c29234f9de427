import type { CustomActions } from '../../sdui/uiAction/kinds';
import { newRecurring } from './shared/newRecurring';
import { openFundingFlow } from './shared/startFundingFlow';

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Deposits that server-driven content can start. */
export const customActions = {
  NAVIGATE_DEPOSIT: {
    run: ({ individualFundingStrategyKey: destination, accountId } = {}) => {
      if (!isText(destination)) return openFundingFlow('default-funding-flow');
      return openFundingFlow('single-strategy-flow', {
        accountId: isText(accountId) ? accountId : null,
        destinationType: 'custom',
        destinations: [{ percent: 1, destination, amount: 0 }],
      });
    },
  },
  NAVIGATE_RECURRING_DEPOSIT: { run: () => openFundingFlow('default-funding-flow', newRecurring) },
  NAVIGATE_TARGET_PORTFOLIO: { run: () => openFundingFlow('default-funding-flow') },
} satisfies Partial<CustomActions>;
