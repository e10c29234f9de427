import type { FlagValue } from './cache';
import type { FlagKey } from './keys';

const all = (value: FlagValue, keys: FlagKey[]) => Object.fromEntries(keys.map((key) => [key, value]));

/** Flag values for UI test runs. Missing flags use their callers' defaults. */
export const UI_TEST_FLAG_DEFAULTS: Partial<Record<FlagKey, FlagValue>> = {
  'transfer-funds-options': 'invest-deposit',
  ...all(true, [
    'enable-content-on-home-v-2',
    'enable-interval-fund-risk-screen-and-notice',
    'enable-referrals-bottom-section-in-articles',
    'enable-native-buy-sell-footer-strategy-screen',
    'native-a-la-carte',
    'native-recommended-for-me',
    'enable-wire-transfer',
    'animated-amount-text',
  ]),
  ...all(false, [
    'enable-recent-activity-section',
    'automated-acats-transfers',
    'enable-gtm-phase-one',
    'mivo-faqs-on-strategy-screen',
    'enable-recent-activity-mobile-enhancements',
    'enable-new-recurring-selector',
    'enable-401k-rollover-concierge-flow',
    'enable-live-chat',
    'enable-quick-deposit-anchoring',
    'enable-shake-detection',
    'weekly-option-in-recurring-schedule',
    'enable-native-activity-center',
    'yieldbox',
    'velor-menu',
    'money-movements-withdrawals',
    'enable-new-velor-elements',
    'yieldbox-activity-center',
    'enable-welcome-screen-v-3',
    'fendo-native',
    'employee-beta',
    'aml-six-day-ui',
    'aml-sixty-day-ui',
    'enable-edit-recurring',
    'holdings-hub',
    'daily-summary',
    'hide-mivo',
    'strategy-benchmarks-section',
    'cockpit-1ps',
    'refreshable-home',
  ]),
};
