import { goto } from '../../core/navigation/commands';
import { lazyScreen } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import type { AccountActionType } from '../../graphql/generated/schema';
import type { Area } from '../area';
import type { ActivityArgumentFilters } from './shared/activityCenter/filters';

const tryActivityCenter: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'activity-center' ? goto('ActivityCenter') : null;

declare module '../../core/navigation/routes' {
  interface RouteParams {
    ActivityCenter: { initialFilters?: ActivityArgumentFilters };
    'ActivityCenter/ScheduledActivities': NoParams;
    'ActivityCenter/AccountActionDetail': {
      accountTypeName?: string;
      accountActionDateString?: string;
      accountActionType?: AccountActionType;
    };
    'ActivityCenter/InterestPaymentDetail': { interestPaymentId?: string };
    'ActivityCenter/DistributionPaymentDetail': { dividendPaymentId?: string };
    'Transaction/DetailV2': {
      accountId: string;
      movementId: string;
      systemIntentId?: string;
      showBackButton?: boolean;
      showFooter?: boolean;
      exitVariant?: string;
    };
    ReweightReceipt: { accountId: string; systemIntentId: string };
  }
}

export const activity: Area = {
  name: 'Activity',
  routes: {
    signedIn: {
      'Transaction/DetailV2': lazyScreen(() => import('./receipts/TransferHistory'), 'TransferHistory'),
      ReweightReceipt: lazyScreen(() => import('./receipts/ReweightReceipt'), 'ReweightReceipt'),
      ActivityCenter: lazyScreen(() => import('./center/ActivityCenterScreen'), 'ActivityCenterScreen'),
      'ActivityCenter/ScheduledActivities': lazyScreen(
        () => import('./center/ActivityCenterScreen'),
        'ScheduledActivityList',
      ),
      'ActivityCenter/AccountActionDetail': lazyScreen(
        () => import('./receipts/AccountActionDetail'),
        'AccountActionDetailScreen',
      ),
      'ActivityCenter/InterestPaymentDetail': lazyScreen(
        () => import('./receipts/PaymentDetail'),
        'InterestPaymentDetailScreen',
      ),
      'ActivityCenter/DistributionPaymentDetail': lazyScreen(
        () => import('./receipts/PaymentDetail'),
        'DistributionPaymentDetailScreen',
      ),
    },
  },
  links: { 35: tryActivityCenter },
};
