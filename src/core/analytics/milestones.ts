import { analyticsLogger } from '../reporting/loggers';
import type { Thunk } from '../store/types';
import type { Properties } from './AnalyticsClient';
import { getUserMarketingProperties, logAnalytics } from './context';
import { trackEvent } from './facade';
import { getAnalyticsServices } from './services';

interface DepositProperties extends Properties {
  amount?: number;
  accountId?: string;
  accountType?: string;
  depositType?: 'recurring' | 'one-time';
  frequency?: string;
}

const logFailure = (text: string) => (error: unknown) => logAnalytics(text, error);

const trackOnFundedAccount =
  ({ amount = 0, accountType = '', accountId = '' }: DepositProperties): Thunk =>
  (_, getState) => {
    const fail = logFailure('Error in trackOnFundedAccount: ');
    try {
      const { cuid, email, userState } = getUserMarketingProperties(getState());
      const withoutEmail = {
        af_revenue: amount,
        amount,
        accountType,
        accountId,
        userId: cuid,
        userState,
        af_param5: cuid,
      };
      const funding = { ...withoutEmail, email };
      const { analyticsClient, attribution, replay } = getAnalyticsServices();
      attribution.logEvent('user-funded', withoutEmail).catch(fail);
      replay.event('user-funded', funding);
      analyticsClient.track('user-funded', funding);
      logAnalytics('Fired AppsFlyer Funded Event successfully');
    } catch (error) {
      fail(error);
    }
  };

export const trackOnDepositCreated =
  (isFirstTimeFunded: boolean, properties: DepositProperties): Thunk<Promise<void>> =>
  (dispatch) => {
    logAnalytics('Tracking onDepositCreated. firstTimeFunded?', isFirstTimeFunded);
    if (isFirstTimeFunded) dispatch(trackOnFundedAccount(properties));
    else logAnalytics('Not first time funded, only tracking segment deposit-created.');
    return dispatch(trackEvent('deposit-created', properties));
  };

export const trackWithdrawalCreated = (properties: Properties) => trackEvent('withdrawal-created', properties);

export const trackOnUserCreated =
  ({ cuid }: { email: string; cuid?: string }): Thunk =>
  (dispatch) => {
    const fail = logFailure('Error tracking onUserCreated: ');
    logAnalytics('Tracking onUserCreated');
    try {
      getAnalyticsServices().attribution.logEvent('user-created', { userId: cuid, af_param5: cuid }).catch(fail);
      void dispatch(trackEvent('user-created'));
    } catch (error) {
      fail(error);
    }
  };

/** Sent to the attribution service only. */
export const trackOnboardingChapterCompleted =
  (chapterId: string): Thunk<Promise<void>> =>
  async (_, getState) => {
    const name = `onboarding-${chapterId}-completed`;
    analyticsLogger.log(`Sending ${name} to AppsFlyer`);
    try {
      const { cuid, userState } = getUserMarketingProperties(getState());
      await getAnalyticsServices().attribution.logEvent(name, { userId: cuid, af_param5: cuid, userState });
    } catch (error) {
      analyticsLogger.error('Unable to track AppsFlyer event due to error:', error);
    }
  };
