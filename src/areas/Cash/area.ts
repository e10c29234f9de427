import { graphQLClient } from '../../core/graphql/client';
import { goto } from '../../core/navigation/commands';
import type { Thunk } from '../../core/store/types';
import { getDefaultAccount, isLoggedIn } from '../../core/user/selectors';
import { YieldboxSettingDocument } from '../../graphql/generated/operations';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';
import { gotoStrategy } from '../Strategy/shared/gotoStrategy';

const cashScreens = [
  'YieldboxPromo',
  'YieldboxPromo/OptInIntro',
  'YieldboxPromo/OptInForm',
  'YieldboxPromo/OptInReviewTerms',
  'YieldboxPromo/OptInConclusion',
  'YieldboxSettings',
] as const;

const openYieldbox: Thunk<Promise<unknown>> = async (dispatch, getState) => {
  if (!isLoggedIn(getState())) return dispatch(goto('YieldboxPromo'));
  const { data } = await graphQLClient.query({ query: YieldboxSettingDocument, fetchPolicy: 'no-cache' });
  const { accountId } = getDefaultAccount(getState());
  return dispatch(data?.user?.settings?.yieldboxEnabled ? gotoStrategy('cash', { accountId }) : goto('YieldboxPromo'));
};

const tryYieldboxPromo: LinkMatcher = ({ route }) => (segments(route)[0] === 'yieldboxPromo' ? openYieldbox : null);

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof cashScreens> {
    YieldboxPromo: { accountId?: string };
    'YieldboxPromo/OptInIntro': { accountId: string };
    YieldboxSettings: { accountId: string };
  }
}

export const cash: Area = {
  name: 'Cash',
  routes: { signedIn: { ...notBuiltPages(cashScreens) } },
  links: { 36: tryYieldboxPromo },
};
