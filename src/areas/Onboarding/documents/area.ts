import { graphQLClient } from '../../../core/graphql/client';
import type { NoParams } from '../../../core/navigation/routes';
import type { IdvRequirement } from '../../../graphql/generated/schema';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { forgetPictures } from '../shared/identity/forgetPictures';
import { reducer } from './documentsState';

/** What the list tells of a document. The service opens these pages, too, and may leave out any of it. */
type DocumentParams = { name?: string | null; title?: string | null; type: IdvRequirement };

declare module '../../../core/navigation/routes' {
  interface RouteParams {
    'Upload/RequiredList': NoParams;
    'Upload/RequiredUpload': DocumentParams;
    'Upload/SignDocument': DocumentParams & {
      content: { description?: string | null; agreeStatements?: readonly string[] | null };
    };
    'Upload/RequiredDocsPopup': NoParams;
  }
}

/** The documents with which investors prove who they are. */
export const documents = {
  slices: { documents: { reducer } },
  pages: {
    'Upload/RequiredList': lazyScreen(() => import('./list/RequiredList'), 'RequiredList'),
    'Upload/RequiredUpload': lazyScreen(() => import('./list/RequiredUpload'), 'RequiredUpload'),
    'Upload/SignDocument': lazyScreen(() => import('./sign/SignDocument'), 'SignDocument'),
    'Upload/RequiredDocsPopup': lazyScreen(() => import('./RequiredDocsPopup'), 'RequiredDocsPopup'),
  },
  /** Part of each log-out. */
  fillPorts: () => void graphQLClient.onClearStore(forgetPictures),
};
