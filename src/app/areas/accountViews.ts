import type { Feature } from '../../navigation/feature';
import { notBuiltPages, notBuiltSlice } from '../NotBuiltPage';

const blendedHomeScreens = ['BlendedHomeAccountView'];
const accountBalanceScreens = ['account/balance'];
const CTAScreens = ['cta/landing'];

export const accountViews: Feature = {
  slices: { accountBalance: notBuiltSlice(4), cta: notBuiltSlice(14), quote: notBuiltSlice(27) },
  routes: {
    home: notBuiltPages(blendedHomeScreens),
    signedIn: {
      2: notBuiltPages(blendedHomeScreens),
      13: notBuiltPages([...accountBalanceScreens, ...CTAScreens]),
    },
  },
  routeNames: { signedIn: { 2: blendedHomeScreens, 11: accountBalanceScreens, 12: CTAScreens } },
};
