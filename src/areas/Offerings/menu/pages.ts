/*
 * Maps page names to screens whose modules load through a dynamic import.
 */
import { lazyScreen } from '../../../navigation/lazyScreen';

export const pages = {
  VelorOfferingScreen: lazyScreen(() => import('./VelorOfferingScreenHandler'), 'VelorOfferingScreenHandler'),
  VelorMenuScreen: lazyScreen(() => import('./EmptyPage'), 'EmptyPage'),
};
