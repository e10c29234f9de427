import { lockScreens } from '../../core/navigation/routeLists';
import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from '../NotBuiltPage';

export const lock: Feature = {
  routes: {
    main: notBuiltPages(lockScreens),
    account: { ...notBuiltPages(['CreatePin'], { gestureEnabled: false }), ...notBuiltPages(['ConfirmPin']) },
  },
};
