import type { RecordAction } from '../../../core/store/types';
import type { ScannableDocumentType } from '../../../graphql/generated/schema';

/** A picture or document on the device. What the picker doesn't tell is empty. */
export interface PickedFile {
  uri: string;
  mimetype: string;
  filename: string;
}

/** What was done on the page that sends or signs one document. */
export interface Visit {
  file?: PickedFile;
  /** As the signed page shows it. */
  signedAt?: string;
  isUploading?: boolean;
  isSent?: boolean;
}

/** It lies here because a lock draws the pages anew: nothing is sent twice, and nothing chosen is lost. */
export interface DocumentsState {
  scanning: ScannableDocumentType[];
  /** By the keys of the pages that are open. */
  visits: Record<string, Visit>;
}

declare module '../../../core/store/types' {
  interface StoreState {
    documents: DocumentsState;
  }
}

const initialState: DocumentsState = { scanning: [], visits: {} };

const SET = 'DOCUMENTS_SET_STATE';
export const setDocuments = (changes: Partial<DocumentsState>) => ({ type: SET, changes });

export const reducer = (state = initialState, action: RecordAction): DocumentsState =>
  action.type === SET ? { ...state, ...(action as ReturnType<typeof setDocuments>).changes } : state;
