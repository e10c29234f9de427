import { goto } from '../../core/navigation/commands';
import { gotoRolloverEntry } from '../../core/navigation/places';
import type { Params } from '../../core/navigation/types';
import type { Thunk } from '../../core/store/types';
import { user } from '../../core/user/user';
import type { IraRolloverType, RetirementType } from '../../graphql/generated/schema';
import { lazyScreen } from '../../navigation/lazyScreen';
import { type LinkMatcher, type QueryValue, segments } from '../../navigation/links/matcher';
import { closeBrowserAndReturn } from '../../navigation/openLink';
import { isJsonObject } from '../../utils/json';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import { getFundingState } from '../Funding/shared/fundingState';
import type { InvestmentIntent } from './pages/page';
import {
  cancelACATSTransfer,
  continueIRARollover,
  submitACATSTransfer,
  submitRolloverIntent,
} from './shared/rollovers';

const later = lazyFrom(() => import('./later'));

const asText = (value: QueryValue) => {
  const text = String(value);
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const openBookedMeeting =
  (bookedMeetingInfo: Params): Thunk =>
  (dispatch, getState) => {
    const { accountId = 'unknown accountId', ira } = getFundingState(getState());
    dispatch(closeBrowserAndReturn());
    dispatch(
      goto('IRARolloverNavigateToScreen', {
        retirementType: 'EMPLOYER_SPONSORED_401K',
        params: {
          bookedMeetingInfo: { ...bookedMeetingInfo, ...(ira?.rolloverType && { rolloverType: ira.rolloverType }) },
        },
        accountId,
      }),
    );
  };

const tryBooked401KRolloverMeeting: LinkMatcher = ({ route }) => {
  const { meeting_start_time: start, account_provider: provider, assigned_to: agent, inviteeUuid } = route.query;
  if (segments(route)[0] !== 'booked-401k-rollover-meeting' || !start || !provider || !agent) return null;
  const dateOfMeeting = new Date(typeof start === 'number' ? start : asText(start));
  if (Number.isNaN(dateOfMeeting.getTime())) return null;
  return openBookedMeeting({
    dateOfMeeting,
    accountProvider: asText(provider),
    assignedTo: asText(agent),
    ...(inviteeUuid !== undefined && { inviteeUuid: asText(inviteeUuid) }),
  });
};

const tryRolloverInitiate: LinkMatcher = ({ route }) => {
  const [area, page] = segments(route);
  return area === 'rollover' && page === 'initiate' ? gotoRolloverEntry() : null;
};

/** Stored in two places, because a refetch of the user overwrites the first one. */
const announceRollover =
  (userRolloverId: string): Thunk =>
  (dispatch) => {
    const announcement = {
      announcementId: userRolloverId,
      announcementDrawerId: 'rollover-completed',
      announcementDrawerProps: { userRolloverId },
      type: 'Announcement/Drawer',
    };
    dispatch(user.setFeatureAnnouncement(announcement));
    dispatch(user.setPushNotificationFeatureAnnouncement(announcement));
  };

const tryRollover: LinkMatcher = ({ route, params }) => {
  const [area, page] = segments(route);
  const userRolloverId = params?.userRolloverId;
  if (area !== 'rollover' || page !== 'completed' || typeof userRolloverId !== 'string' || !userRolloverId) return null;
  return announceRollover(userRolloverId);
};

const tryBookedCalendlyMeeting: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'booked-calendly-meeting' ? closeBrowserAndReturn() : null;

declare module '../../core/navigation/routes' {
  interface RouteParams {
    'FundingV3/IRA/RolloverIntro': {
      accountId: string;
      retirementType: RetirementType;
      rolloverAccountInfo: { rolloverType: IraRolloverType };
    };
    'FundingV3/IRA/RolloverRecommendationSurveyResult': { rolloverRecommendationId: string };
    'Rollover/Providers': { rolloverType: IraRolloverType };
    IRARolloverNavigateToScreen: {
      retirementType?: RetirementType;
      params?: Params;
      accountId?: string;
      startsTransfer?: boolean;
    };
    RetirementRolloverReceipt: { accountId: string; userRolloverId: string };
    RolloverAutoInvestReviewScreen: { accountId: string; investmentIntent: InvestmentIntent };
  }
}

export const retirement: Area = {
  name: 'Retirement',
  routes: {
    signedIn: {
      IRARolloverNavigateToScreen: lazyScreen(later('IRARolloverNavigateToScreen'), 'IRARolloverNavigateToScreen'),
      RetirementRolloverReceipt: lazyScreen(later('RetirementRolloverReceipt'), 'RetirementRolloverReceipt'),
      RolloverAutoInvestReviewScreen: lazyScreen(
        later('RolloverAutoInvestReviewScreen'),
        'RolloverAutoInvestReviewScreen',
      ),
    },
  },
  drawers: {
    account_type_drawer: later('AccountTypeDrawer'),
    previous_rollover_recommendation_warning_drawer: later('PreviousRolloverRecommendationWarningDrawer'),
    cancel_drawer: later('CancelDrawer'),
  },
  customActions: {
    NAVIGATE_RETIREMENT_SUBMIT_ROLLOVER_INTENT: { run: () => submitRolloverIntent() },
    NAVIGATE_RETIREMENT_ROLLOVER_BASE_IRA: { run: (params) => submitACATSTransfer(params) },
    CANCEL_ACATS_TRANSFER: {
      needs: ['acatsControlNumber'],
      run: (params) => cancelACATSTransfer(params?.acatsControlNumber),
    },
    CONTINUE_IRA_ROLLOVER: {
      needs: [],
      run: (params, { parameters }) => {
        const known = params?.rolloverAccountInfo;
        return continueIRARollover({ rolloverAccountInfo: { ...(isJsonObject(known) && known), ...parameters } });
      },
    },
  },
  links: {
    25: tryBooked401KRolloverMeeting,
    26: tryRolloverInitiate,
    27: tryRollover,
    30: tryBookedCalendlyMeeting,
  },
};
