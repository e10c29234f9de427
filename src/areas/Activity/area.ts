/*
 * Connects the activity pages to the app: route parameters, the screen for each route and a link
 * matcher come together in one `Area` object. A route has its parameters in `RouteParams` and its
 * screen under `routes.signedIn`, so a new page needs both. The screens' code is reached through
 * the loaders in `./later`.
 */
import { goto } from '../../core/navigation/commands';
import type { AccountActionType } from '../../graphql/generated/schema';
import { lazyScreen } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import type { ActivityArgumentFilters } from './shared/activityCenter/filters';

/**
 * The name passed to `later` is an export of `./later`; the second argument of `lazyScreen` is the
 * component inside that module. One module can therefore serve two routes, as `PaymentDetail`
 * does.
 */
const later = lazyFrom(() => import('./later'));

/**
 * Looks at the first segment alone and gives null for any other link.
 */
const tryActivityCenter: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'activity-center' ? goto('ActivityCenter') : null;

/**
 * Interface merging adds these routes to the shared `RouteParams`, which lets
 * `ScreenProps<'ActivityCenter'>` know the parameters.
 */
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
      'Transaction/DetailV2': lazyScreen(later('TransferHistory'), 'TransferHistory'),
      ReweightReceipt: lazyScreen(later('ReweightReceipt'), 'ReweightReceipt'),
      ActivityCenter: lazyScreen(later('ActivityCenterScreen'), 'ActivityCenterScreen'),
      'ActivityCenter/ScheduledActivities': lazyScreen(later('ActivityCenterScreen'), 'ScheduledActivityList'),
      'ActivityCenter/AccountActionDetail': lazyScreen(later('AccountActionDetail'), 'AccountActionDetailScreen'),
      'ActivityCenter/InterestPaymentDetail': lazyScreen(later('PaymentDetail'), 'InterestPaymentDetailScreen'),
      'ActivityCenter/DistributionPaymentDetail': lazyScreen(later('PaymentDetail'), 'DistributionPaymentDetailScreen'),
    },
  },
  links: { 35: tryActivityCenter },
};
