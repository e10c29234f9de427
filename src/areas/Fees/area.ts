import type { Area } from '../../navigation/area';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Fees: NoParams;
  }
}

export const fees: Area = {
  routes: { signedIn: { ...notBuiltPages(['Fees']) } },
};
