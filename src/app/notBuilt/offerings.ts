import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from './standIns';

const VelorMenuScreens = ['VelorOfferingScreen', 'VelorMenuScreen'];

export const offerings: Feature = {
  routes: { signedIn: { 13: notBuiltPages(['AssetClass']), 17: notBuiltPages(VelorMenuScreens) } },
  routeNames: { signedIn: { 16: ['AssetClass'], 17: VelorMenuScreens } },
};
