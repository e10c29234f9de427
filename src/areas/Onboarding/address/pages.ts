import { lazyScreen } from '../../../navigation/lazyScreen';

export const pages = {
  Address: lazyScreen(() => import('./Address'), 'Address'),
  AddressConfirm: lazyScreen(() => import('./AddressConfirm'), 'AddressConfirm'),
  AddressReConfirm: lazyScreen(() => import('./AddressReConfirm'), 'AddressReConfirm'),
};
