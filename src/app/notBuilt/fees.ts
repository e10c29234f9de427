import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from './standIns';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Fees: NoParams;
  }
}

export const fees: Feature = {
  routes: { signedIn: { 16: notBuiltPages(['Fees']) } },
  routeNames: { signedIn: { 16: ['Fees'] } },
};
