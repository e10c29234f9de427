import { lazyScreen } from '../../../navigation/lazyScreen';

/** The documents with which investors prove who they are. */
export const pages = {
  'Upload/RequiredList': lazyScreen(() => import('./list/RequiredList'), 'RequiredList'),
  'Upload/RequiredUpload': lazyScreen(() => import('./list/RequiredUpload'), 'RequiredUpload'),
  'Upload/SignDocument': lazyScreen(() => import('./sign/SignDocument'), 'SignDocument'),
  'Upload/RequiredDocsPopup': lazyScreen(() => import('./RequiredDocsPopup'), 'RequiredDocsPopup'),
};
