import { lazyScreens } from '../../../navigation/lazyScreen';
import type { Navigator } from '../../../navigation/router/navigator';
import { lazyFrom, retryUntilLoaded } from '../../../utils/lazyCode';
import { lazyComponent } from '../../../utils/lazyComponent';
import { readWithdrawStart, type WithdrawStart } from '../shared/goToWithdraw';
import { WithdrawChapter, WithdrawScreen, withdrawScreens } from './screens';

const later = lazyFrom(() => import('../later'));

const { summary, ...mainScreens } = WithdrawScreen;
const pages = lazyScreens(later('flowPages'), withdrawScreens);

export const getInitialScreen = ({ accountId }: WithdrawStart) =>
  accountId ? mainScreens.chooseReason : mainScreens.chooseAccount;

/** The questions, then the receipt. Going back from the receipt doesn't return to the questions. */
export const withdrawNavigator: Navigator = {
  kind: 'switch',
  initial: WithdrawChapter.WithdrawMain,
  frame: lazyComponent(retryUntilLoaded(later('WithdrawContextProvider')), 'WithdrawContextProvider'),
  routes: {
    [WithdrawChapter.WithdrawMain]: {
      kind: 'stack',
      initial: mainScreens.chooseAccount,
      first: ({ state }) => getInitialScreen(readWithdrawStart(state)),
      routes: Object.fromEntries(Object.values(mainScreens).map((name) => [name, pages[name]!])),
    },
    [WithdrawChapter.WithdrawSummary]: { kind: 'stack', initial: summary, routes: { [summary]: pages[summary]! } },
  },
};
