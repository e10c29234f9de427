import { type createPinScreens, reducer } from '../../core/signIn/createPinState';
import type { StoreAction } from '../../core/store/types';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { Area } from '../area';
import { BiometricsFailed } from './BiometricsFailed';
import { CheckOnboardingPin } from './CheckOnboardingPin';

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof createPinScreens> {
    CheckPin: NoParams;
    BiometricsFailed: { onRetrySuccess: StoreAction };
  }
}

/** Lock screens and PIN setup. The lock itself is never loaded lazily, so that it appears at once. */
export const lock: Area = {
  name: 'Lock',
  slices: { createPin: reducer },
  routes: {
    main: { CheckPin: CheckOnboardingPin, BiometricsFailed },
    account: {
      CreatePin: {
        screen: lazyScreen(() => import('./CreatePin'), 'CreatePin'),
        navigationOptions: { gestureEnabled: false },
      },
      ConfirmPin: lazyScreen(() => import('./CreatePin'), 'ConfirmPin'),
    },
  },
};
