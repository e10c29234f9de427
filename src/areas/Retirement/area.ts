import { goto } from '../../core/navigation/commands';
import { gotoRolloverEntry } from '../../core/navigation/places';
import type { Params } from '../../core/navigation/types';
import type { StoreAction, Thunk } from '../../core/store/types';
import { user } from '../../core/user/user';
import { closeBrowserAndReturn } from '../../navigation/openLink';
import type { Area } from '../../navigation/area';
import { type LinkMatcher, type QueryValue, segments } from '../../navigation/links/matcher';
import { getFundingState } from '../Funding/shared/startFundingFlow';
import { notBuiltPages, tellNotBuilt } from '../notBuilt';

const rolloverScreens = [
  'IRARolloverNavigateToScreen',
  'RetirementRolloverReceipt',
  'RolloverAutoInvestReviewScreen',
] as const;

export const submitRolloverIntent: () => StoreAction = tellNotBuilt('The rollover');
export const continueIRARollover: (params: Params) => StoreAction = tellNotBuilt('The rollover');
export const submitACATSTransfer: (params?: Params) => StoreAction = tellNotBuilt('The transfer of an account');
export const cancelACATSTransfer: (controlNumber: unknown) => StoreAction = tellNotBuilt('Canceling a transfer');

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

const tryRollover: LinkMatcher = ({ route, params }) => {
  const [area, page] = segments(route);
  const userRolloverId = params?.userRolloverId;
  if (area !== 'rollover' || page !== 'completed' || typeof userRolloverId !== 'string' || !userRolloverId) return null;
  return user.setFeatureAnnouncement({
    announcementId: userRolloverId,
    announcementDrawerId: 'rollover-completed',
    announcementDrawerProps: { userRolloverId },
    type: 'Announcement/Drawer',
  });
};

const tryBookedCalendlyMeeting: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'booked-calendly-meeting' ? closeBrowserAndReturn() : null;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof rolloverScreens> {
    IRARolloverNavigateToScreen: { retirementType: string; params: Params; accountId: string };
    RetirementRolloverReceipt: { accountId: string; userRolloverId: string };
  }
}

export const retirement: Area = {
  routes: { signedIn: { ...notBuiltPages(rolloverScreens) } },
  links: {
    25: tryBooked401KRolloverMeeting,
    26: tryRolloverInitiate,
    27: tryRollover,
    30: tryBookedCalendlyMeeting,
  },
};
