import { SingleAccount } from '../blended/overview/SingleAccount';
import { AccountBalanceScreen } from '../older/AccountBalanceScreen';
import { CTALanding } from '../older/CTALanding';
import { BlendedHomeAccountView } from './BlendedHomeAccountView';
import { BlendedHomeAccountViewScreen } from './BlendedHomeAccountViewScreen';

/** Views of a single account. They share most of their code, so they are loaded together. */
export const views = {
  AccountBalanceScreen,
  BlendedHomeAccountView,
  BlendedHomeAccountViewScreen,
  CTALanding,
  SingleAccount,
};
