import { SingleAccount } from '../blended/overview/SingleAccount';
import { AccountBalanceScreen } from '../older/AccountBalanceScreen';
import { CTALanding } from '../older/CTALanding';
import { BlendedHomeAccountView } from './BlendedHomeAccountView';
import { BlendedHomeAccountViewScreen } from './BlendedHomeAccountViewScreen';

/** All that shows a single account. The parts share most of their code: they are loaded together. */
export const views = {
  AccountBalanceScreen,
  BlendedHomeAccountView,
  BlendedHomeAccountViewScreen,
  CTALanding,
  SingleAccount,
};
