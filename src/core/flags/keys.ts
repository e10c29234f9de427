// Feature flag keys as the service defines them. Each read passes its own default.

export const NY_CRYPTO_LAUNCH = 'ny-crypto-launch';
export const ENABLE_REWARDS_V2 = 'enable-rewards-v2';
export const ENABLE_INVESTMENT_QUESTIONNAIRE = 'enable-investment-questionnaire';
export const ENABLE_CONTENT_ON_HOME_V2 = 'enable-content-on-home-v-2';
export const ENABLE_INTERVAL_FUND_RISK_SCREEN = 'enable-interval-fund-risk-screen-and-notice';
export const ENABLE_REFERRALS_SECTION_CONTENT = 'enable-referrals-bottom-section-in-articles';
export const ENABLE_STANDALONE_NAV = 'native-reduxless-nav';
export const ENABLE_STRATEGY_PRELOAD = 'native-preload-strategies';
export const VELOR_2_FEATURES = 'velor2';
export const AUTOMATED_ACATS_TRANSFERS = 'automated-acats-transfers';
export const ENABLE_WEBVIEW_SANDBOX = 'webview-sandbox';
export const ENABLE_ROLLOVER_AUTO_INVEST_NATIVE = 'rollover-auto-invest-native';
export const ENABLE_GTM_PHASE_ONE = 'enable-gtm-phase-one';
export const ENABLE_MIVO_FAQ_ON_STRATEGY_SCREEN = 'mivo-faqs-on-strategy-screen';
export const ENABLE_PROMO_NUDGE_DRAWER = 'enable-promo-nudge-drawer';
export const ENABLE_401K_ROLLOVER_CONCIERGE_FLOW = 'enable-401k-rollover-concierge-flow';
export const ENABLE_LIVE_CHAT = 'enable-live-chat';
export const ENABLE_SHAKE_DETECTION = 'enable-shake-detection';
export const ENABLE_PRICING_EVERGREEN = 'pricing-changes-evergreen';
export const ENABLE_RECURRING_RECEIPT_V2 = 'recurring-receipt-v2';
export const ENABLE_PENDING_UPCOMING_TRANSACTIONS = 'pending-upcoming-transactions';
export const ENABLE_WEEKLY_OPTION_IN_RECURRING_SCHEDULER = 'weekly-option-in-recurring-schedule';
export const ENABLE_OLD_MICRODEPOSITS_FLOW = 'old-micro-deposits-flow';
export const ENABLE_NATIVE_BUY_SELL_BUTTON_STRATEGY_SCREEN = 'enable-native-buy-sell-footer-strategy-screen';
export const A_LA_CARTE = 'native-a-la-carte';
export const RECOMMENDED_FOR_ME = 'native-recommended-for-me';
export const ENABLE_ACTIVITY_CENTER = 'enable-native-activity-center';
export const ENABLE_YIELDBOX = 'yieldbox';
export const LEVELFILL = 'levelfill';
export const VELOR_MENU = 'velor-menu';
export const WITHDRAWALS_V2 = 'money-movements-withdrawals';
export const YIELDBOX_ACTIVITY_CENTER = 'yieldbox-activity-center';
export const ANIMATED_AMOUNT_TEXT = 'animated-amount-text';
export const ENABLE_WELCOME_SCREEN_V3 = 'enable-welcome-screen-v-3';
export const ENABLE_FENDO_DESIGN_SYSTEM = 'fendo-native';
export const EMPLOYEE_BETA = 'employee-beta';
export const AML_SIX_DAY_UI = 'aml-six-day-ui';
export const ENABLE_EDIT_RECURRING = 'enable-edit-recurring';
export const ENABLE_MANAGE_RECURRING = 'manage-recurring-deposits';
export const CHARTING_UX_EXPANDABLE_CHART = 'charting-ux-expandable-chart';
export const ENABLE_HOLDINGS_HUB = 'holdings-hub';
export const DAILY_SUMMARIES = 'daily-summary';
export const HIDE_MIVO = 'hide-mivo';
export const STRATEGY_BENCHMARKS = 'strategy-benchmarks-section';
export const COCKPIT_1PS = 'cockpit-1ps';

// Requested by the app but not read anywhere.

export const ENABLE_RECENT_ACTIVITY_SECTION = 'enable-recent-activity-section';
export const ENABLE_WEBVIEW_POC = 'webview-poc';
export const ENABLE_BEGIN_ROLLOVER_ENTRYPOINT = 'enable-retirement-flow-native';
export const ENABLE_FEE_BREAK_REFERRALS = 'enable-fee-break-referrals';
export const ENABLE_RECENT_ACTIVITY_MOBILE_ENHANCEMENTS = 'enable-recent-activity-mobile-enhancements';
export const ENABLE_NEW_RECURRING_SELECTOR = 'enable-new-recurring-selector';
export const ENABLE_QUICK_DEPOSIT_ANCHORING = 'enable-quick-deposit-anchoring';
export const ONBOARD_OUTSIDE_INVESTMENTS_FOR_AI = 'onboard-outside-investments-for-ai';
export const ENABLE_PORTFOLIO_BENCHMARK = 'enable-onboarding-recommended-portfolio-benchmark';
export const TP_INCLUDE_EXTERNAL_ASSETS_FUNDED = 'funded-portfolio-rec-includes-external-assets';
export const TRANSFER_FUNDS_OPTIONS = 'transfer-funds-options';
export const ENABLE_TREASURIES = 'enable-treasuries';
export const ENABLE_WIRE_TRANSFER = 'enable-wire-transfer';
export const ENABLE_NEW_ELEMENTS = 'enable-new-velor-elements';
export const YIELDBOX_REFERRALS = 'yieldbox-referrals';
export const AML_SIXTY_DAY_UI = 'aml-sixty-day-ui';
export const CHARTING_UX_STRATEGY_SCREEN = 'charting-ux-streamlined-strategy-screen';

export const allActiveFlagKeys = [
  NY_CRYPTO_LAUNCH,
  ENABLE_REWARDS_V2,
  ENABLE_INVESTMENT_QUESTIONNAIRE,
  ENABLE_CONTENT_ON_HOME_V2,
  ENABLE_INTERVAL_FUND_RISK_SCREEN,
  ENABLE_REFERRALS_SECTION_CONTENT,
  ENABLE_RECENT_ACTIVITY_SECTION,
  ENABLE_STANDALONE_NAV,
  ENABLE_STRATEGY_PRELOAD,
  VELOR_2_FEATURES,
  AUTOMATED_ACATS_TRANSFERS,
  ENABLE_WEBVIEW_SANDBOX,
  ENABLE_WEBVIEW_POC,
  ENABLE_ROLLOVER_AUTO_INVEST_NATIVE,
  ENABLE_GTM_PHASE_ONE,
  ENABLE_BEGIN_ROLLOVER_ENTRYPOINT,
  ENABLE_MIVO_FAQ_ON_STRATEGY_SCREEN,
  ENABLE_FEE_BREAK_REFERRALS,
  ENABLE_PROMO_NUDGE_DRAWER,
  ENABLE_RECENT_ACTIVITY_MOBILE_ENHANCEMENTS,
  ENABLE_NEW_RECURRING_SELECTOR,
  ENABLE_401K_ROLLOVER_CONCIERGE_FLOW,
  ENABLE_LIVE_CHAT,
  ENABLE_QUICK_DEPOSIT_ANCHORING,
  ENABLE_SHAKE_DETECTION,
  ENABLE_PRICING_EVERGREEN,
  ENABLE_RECURRING_RECEIPT_V2,
  ENABLE_PENDING_UPCOMING_TRANSACTIONS,
  ENABLE_WEEKLY_OPTION_IN_RECURRING_SCHEDULER,
  ONBOARD_OUTSIDE_INVESTMENTS_FOR_AI,
  ENABLE_PORTFOLIO_BENCHMARK,
  ENABLE_OLD_MICRODEPOSITS_FLOW,
  TP_INCLUDE_EXTERNAL_ASSETS_FUNDED,
  TRANSFER_FUNDS_OPTIONS,
  ENABLE_TREASURIES,
  ENABLE_NATIVE_BUY_SELL_BUTTON_STRATEGY_SCREEN,
  A_LA_CARTE,
  RECOMMENDED_FOR_ME,
  ENABLE_WIRE_TRANSFER,
  ENABLE_ACTIVITY_CENTER,
  ENABLE_YIELDBOX,
  LEVELFILL,
  VELOR_MENU,
  WITHDRAWALS_V2,
  ENABLE_NEW_ELEMENTS,
  YIELDBOX_ACTIVITY_CENTER,
  YIELDBOX_REFERRALS,
  ANIMATED_AMOUNT_TEXT,
  ENABLE_WELCOME_SCREEN_V3,
  ENABLE_FENDO_DESIGN_SYSTEM,
  EMPLOYEE_BETA,
  AML_SIX_DAY_UI,
  AML_SIXTY_DAY_UI,
  ENABLE_EDIT_RECURRING,
  ENABLE_MANAGE_RECURRING,
  CHARTING_UX_EXPANDABLE_CHART,
  CHARTING_UX_STRATEGY_SCREEN,
  ENABLE_HOLDINGS_HUB,
  DAILY_SUMMARIES,
  HIDE_MIVO,
  STRATEGY_BENCHMARKS,
  COCKPIT_1PS,
  'refreshable-home',
] as const;

export type FlagKey = (typeof allActiveFlagKeys)[number];
