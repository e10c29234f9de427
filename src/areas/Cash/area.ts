import { graphQLClient } from '../../core/graphql/client';
import { goto } from '../../core/navigation/commands';
import type { StoreAction, Thunk } from '../../core/store/types';
import { getDefaultAccount, isLoggedIn } from '../../core/user/selectors';
import { YieldboxSettingDocument } from '../../graphql/generated/operations';
import { lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import type { Area } from '../area';
import { gotoStrategy } from '../Strategy/shared/gotoStrategy';

const optInScreens = [
  'YieldboxPromo/OptInIntro',
  'YieldboxPromo/OptInForm',
  'YieldboxPromo/OptInReviewTerms',
  'YieldboxPromo/OptInConclusion',
] as const;

const openYieldbox: Thunk<Promise<unknown>> = async (dispatch, getState) => {
  if (!isLoggedIn(getState())) return dispatch(goto('YieldboxPromo'));
  const { data } = await graphQLClient.query({ query: YieldboxSettingDocument, fetchPolicy: 'no-cache' });
  const { accountId } = getDefaultAccount(getState());
  return dispatch(data?.user?.settings?.yieldboxEnabled ? gotoStrategy('cash', { accountId }) : goto('YieldboxPromo'));
};

const tryYieldboxPromo: LinkMatcher = ({ route }) => (segments(route)[0] === 'yieldboxPromo' ? openYieldbox : null);

type OfAccount = { accountId?: string };

declare module '../../core/navigation/routes' {
  interface RouteParams {
    'Strategy/CashV2': OfAccount & {
      /** What the back button does on the page of Yieldbox. */
      onBackPress?: () => void;
      /** The section that is to be seen. */
      sectionId?: string;
      /** What the button at the foot does instead. */
      ctaOverride?: { label?: string; action: StoreAction };
      /** Without that button, and without a choice of the account. */
      previewOnly?: boolean;
    };
    'Strategy/Cash': RouteParams['Strategy/CashV2'];
    YieldboxPromo: OfAccount;
    'YieldboxPromo/OptInIntro': OfAccount;
    'YieldboxPromo/OptInForm': OfAccount;
    'YieldboxPromo/OptInReviewTerms': OfAccount;
    'YieldboxPromo/OptInConclusion': OfAccount;
    YieldboxSettings: OfAccount;
  }
}

export const cash: Area = {
  name: 'Cash',
  routes: {
    signedIn: {
      ...lazyScreens(async () => (await import('./screen/pages')).pages, ['Strategy/CashV2', 'Strategy/Cash']),
      ...lazyScreens(async () => (await import('./promo/pages')).pages, ['YieldboxPromo']),
      ...lazyScreens(async () => (await import('./optIn/pages')).pages, optInScreens),
      ...lazyScreens(async () => (await import('./settings/pages')).pages, ['YieldboxSettings']),
    },
  },
  links: { 36: tryYieldboxPromo },
};
