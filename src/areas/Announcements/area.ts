import { ENABLE_GTM_PHASE_ONE } from '../../core/flags/keys';
import { getFeatureFlag } from '../../core/flags/reads';
import { goto } from '../../core/navigation/commands';
import { gotoSignedIn } from '../../core/navigation/places';
import { ApiAnnouncement } from '../../design/ports';
import { gotoGlobalModal, type ModalType } from '../../navigation/globalModal';
import { lazyScreen } from '../../navigation/lazyScreen';
import { type LinkMatcher, type LinkRoute, segments } from '../../navigation/links/matcher';
import { lazyFrom, retryUntilLoaded } from '../../utils/lazyCode';
import { lazyComponent } from '../../utils/lazyComponent';
import type { Area } from '../area';

const later = lazyFrom(() => import('./later'));

const tryTreasuryDividendPaymentReceived: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'treasuryDividendPayment' ? gotoGlobalModal('TreasuryIncome') : null;

const tryYieldboxMonthlySummary: LinkMatcher = ({ route }) => {
  const [area, announcementId] = segments(route);
  return area === 'yieldboxMonthlySummary' && announcementId ? gotoGlobalModal('MonthlySummary') : null;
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
    TreasuryIncome: later('TreasuryIncomeModal'),
    MonthlySummary: later('MonthlySummaryModal'),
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
  fillPorts: () => ApiAnnouncement.fill(lazyComponent(retryUntilLoaded(later('ApiAnnouncement')), 'ApiAnnouncement')),
};
