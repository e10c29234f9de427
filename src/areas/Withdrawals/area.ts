import { setSuccessSummary } from '../../core/ports';
import { lazyActions } from '../../core/store/lazyActions';
import { lazyScreens } from '../../navigation/lazyScreen';
import * as navigation from '../../navigation/ports';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import { customActions } from './customActions';
import { reducer as withdrawFlow } from './flow/flowState';
import { withdrawNavigator } from './flow/navigator';
import type { withdrawChapters, withdrawScreens } from './flow/screens';
import { reducer as withdrawal, withdrawalScreens } from './older/withdrawalState';
import { startWithdrawal, type WithdrawStart } from './shared/goToWithdraw';

const later = lazyFrom(() => import('./later'));

declare module '../../core/navigation/routes' {
  interface RouteParams
    extends
      WithoutParams<typeof withdrawalScreens>,
      WithoutParams<typeof withdrawScreens>,
      WithoutParams<typeof withdrawChapters> {
    WithdrawalReceipt: { movementId?: string };
    'MoneyMovements/Withdraw': { state?: WithdrawStart };
  }
}

const withOlder = lazyActions(later('withdrawal'));
const olderPages = lazyScreens(later('olderPages'), withdrawalScreens);

export const withdrawals: Area = {
  name: 'Withdrawals',
  slices: { withdrawal, withdrawFlow },
  routes: {
    signedIn: {
      ...olderPages,
      'Withdrawal/Confirm': {
        screen: olderPages['Withdrawal/Confirm']!,
        navigationOptions: { gestureEnabled: false },
      },
      'MoneyMovements/Withdraw': withdrawNavigator,
    },
  },
  customActions,
  drawers: {
    withdrawalTutorial: later('WithdrawalTutorialDrawer'),
  },
  fillPorts: () => {
    setSuccessSummary.fill((summary) => withOlder((code) => code.withdrawal.setSuccessSummary(summary)));
    navigation.goToWithdraw.fill(() => startWithdrawal());
  },
};
