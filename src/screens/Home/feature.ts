import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';

export const home: Feature = {
  routes: {
    home: { Home: lazyScreen(() => import('./HomeScreen'), 'HomeScreenV2') },
  },
};
