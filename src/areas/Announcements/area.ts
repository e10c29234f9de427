import { numberFormat } from '../../core/format/numberFormat';
import { getFeatureFlag } from '../../core/flags/reads';
import { ENABLE_GTM_PHASE_ONE } from '../../core/flags/keys';
import { goto } from '../../core/navigation/commands';
import { gotoHomeTab, gotoSignedIn } from '../../core/navigation/places';
import type { Thunk } from '../../core/store/types';
import { user } from '../../core/user/user';
import type { FeatureAnnouncement } from '../../core/user/userState';
import { ApiAnnouncement } from '../../design/ports';
import { gotoGlobalModal, type ModalType } from '../../navigation/globalModal';
import { lazyScreen } from '../../navigation/lazyScreen';
import { type LinkMatcher, type LinkRoute, segments } from '../../navigation/links/matcher';
import { laterFrom, untilLoaded } from '../../platform/laterCode';
import { lazyPart } from '../../platform/lazyPart';
import type { Area } from '../area';

const later = laterFrom(() => import('./later'));

/** Shows an announcement drawer on the home page, as a tapped notification asks for. */
const announceOnHome =
  (makeAnnouncement: () => Omit<FeatureAnnouncement, 'type'>): Thunk =>
  (dispatch) => {
    dispatch(gotoHomeTab());
    dispatch(user.setPushNotificationFeatureAnnouncement({ type: 'Announcement/Drawer', ...makeAnnouncement() }));
  };

const tryTreasuryDividendPaymentReceived: LinkMatcher = ({ route }) => {
  const [area, amount = ''] = segments(route);
  if (area !== 'treasuryDividendPayment') return null;
  return announceOnHome(() => ({
    announcementId: `treasuryDividendPayment_from_push_${new Date().toISOString()}`,
    announcementDrawerId: 'TREASURY_DIVIDEND_PAYMENT',
    announcementDrawerProps: { amount: numberFormat.toValidValue(Number.parseFloat(amount) || 0) },
  }));
};

const tryYieldboxMonthlySummary: LinkMatcher = ({ route }) => {
  const [area, announcementId] = segments(route);
  if (area !== 'yieldboxMonthlySummary' || !announcementId) return null;
  return announceOnHome(() => ({
    announcementId,
    announcementDrawerId: 'YIELDBOX_MONTHLY_SUMMARY',
    announcementDrawerProps: {},
  }));
};

const announcementOf = (route: LinkRoute) => {
  const [area, name] = segments(route);
  return area === 'announcement' ? name : undefined;
};

const tryCashAnnouncement: LinkMatcher = ({ route }) =>
  announcementOf(route) === 'cash' ? gotoGlobalModal('CashAPYAnnouncement') : null;

const tryIncomeAnnouncement: LinkMatcher = ({ route }) =>
  announcementOf(route) === 'income' ? gotoGlobalModal('DistributionAnnouncement') : null;

const tryPricingAnnouncement: LinkMatcher = ({ route }) => (announcementOf(route) === 'pricing' ? goto('Fees') : null);

const tryTreasuryAnnouncement: LinkMatcher = ({ route }) =>
  announcementOf(route) === 'treasury_gtm' ? goto('TreasuryGTM') : null;

const tryGTMAnnouncement: LinkMatcher = ({ route }) => {
  const [area, name] = segments(route);
  if (area !== 'announcement') return null;
  return (dispatch) => {
    const current = dispatch(getFeatureFlag(ENABLE_GTM_PHASE_ONE, false)) ? 'gtm' : 'ark';
    return dispatch(name === current ? gotoGlobalModal('GTMAnnouncement') : gotoSignedIn());
  };
};

const tryPromoNudge: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'promo-nudge' ? gotoGlobalModal('PromoNudge') : null;

const tryUpcomingInvestment: LinkMatcher = ({ route }) =>
  segments(route)[0]?.toLowerCase() === 'upcoming-investment' ? gotoGlobalModal('UpcomingInvestmentNotif') : null;

declare module '../../core/navigation/routes' {
  interface RouteParams {
    GlobalModal: { modalType: ModalType };
    TreasuryGTM: NoParams;
    PostLoginSplash: NoParams;
  }
}

export const announcements: Area = {
  name: 'Announcements',
  routes: {
    modal: {
      GlobalModal: {
        screen: lazyScreen(later('GlobalModal'), 'GlobalModal'),
        navigationOptions: { presentation: 'transparentModal' },
      },
    },
    signedIn: {
      TreasuryGTM: lazyScreen(later('TreasuryGTMScreen'), 'TreasuryGTMScreen'),
      PostLoginSplash: lazyScreen(later('PostLoginSplash'), 'PostLoginSplash'),
    },
  },
  drawers: {
    deviceNotifications: later('DeviceNotificationsDrawer'),
  },
  modals: {
    CashAPYAnnouncement: later('CashAPYAnnouncementModal'),
    DistributionAnnouncement: later('DistributionAnnouncementModal'),
    GTMAnnouncement: later('GTMAnnouncementModal'),
    PricingAnnouncement: later('PricingAnnouncementModal'),
    UpcomingInvestmentNotif: later('UpcomingInvestmentNotifDrawer'),
  },
  links: {
    1: tryTreasuryDividendPaymentReceived,
    2: tryYieldboxMonthlySummary,
    15: tryCashAnnouncement,
    16: tryIncomeAnnouncement,
    17: tryPricingAnnouncement,
    18: tryTreasuryAnnouncement,
    19: tryGTMAnnouncement,
    28: tryPromoNudge,
    33: tryUpcomingInvestment,
  },
  fillPorts: () => ApiAnnouncement.fill(lazyPart(untilLoaded(later('ApiAnnouncement')), 'ApiAnnouncement')),
};
