import { goto } from '../core/navigation/commands';
import * as ports from '../core/ports';

const openAccount = () => goto('OnboardAccountType');
const nothing = () => () => undefined;
const nothingLater = () => async () => {};

let isOnboardingForced = false;

/** What areas without pages are asked for: the page that names what is missing, or what an empty list would answer. */
export const fillNotBuilt = () => {
  ports.startAccountOpeningForOnboarding.fill(openAccount);
  ports.createOrContinue.fill(openAccount);
  ports.continueOnboarding.fill(openAccount);
  ports.forceOnboarding.fill((force) => () => (isOnboardingForced = force));
  ports.shouldForceOnboarding.fill(() => isOnboardingForced);
  ports.setSpecialOnboardFlow.fill(nothing);
  ports.selectOnboardingAccountId.fill(nothing);
  ports.gotoAddBank.fill(() => goto('BankingPlaidStart'));
  ports.getRecurring.fill(() => []);
  ports.enablePush.fill(async () => {});
  ports.getCRM.fill(async () => ({
    authenticate: nothingLater,
    logout: async () => {},
    updateUserAttributes: nothingLater,
  }));
  ports.setSuccessSummary.fill(nothing);
  ports.getFlowTypeForAnalytics.fill(() => undefined);
};
