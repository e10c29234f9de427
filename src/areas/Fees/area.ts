import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Fees: NoParams;
  }
}

export const fees: Area = {
  name: 'Fees',
  routes: { signedIn: { ...notBuiltPages(['Fees']) } },
};
