import { lazyScreen } from '../../../navigation/lazyScreen';

/** Pages for identity documents. */
export const pages = {
  'Upload/RequiredList': lazyScreen(() => import('./list/RequiredList'), 'RequiredList'),
  'Upload/RequiredUpload': lazyScreen(() => import('./list/RequiredUpload'), 'RequiredUpload'),
  'Upload/SignDocument': lazyScreen(() => import('./sign/SignDocument'), 'SignDocument'),
  'Upload/RequiredDocsPopup': lazyScreen(() => import('./RequiredDocsPopup'), 'RequiredDocsPopup'),
};
