import { lazyScreen } from '../../../navigation/lazyScreen';

export const pages = {
  AccountRequestSummary: lazyScreen(() => import('./AccountRequestSummary'), 'AccountRequestSummary'),
  AccountRequestIssue: lazyScreen(() => import('./AccountRequestIssue'), 'AccountRequestIssue'),
};
