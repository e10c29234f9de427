import { useState } from 'react';

import { showAlert } from '../../../platform/alert';
import type { PickedFile } from './documentsState';
import { FilePicker, PhotoLibrary } from './pick';

const sources = {
  library: { select: PhotoLibrary.choosePhoto, failure: 'Something went wrong choosing a photo' },
  camera: { select: PhotoLibrary.takePhoto, failure: 'Something went wrong taking a photo' },
  files: { select: FilePicker.selectOne, failure: 'Something went wrong when choosing a file' },
};

export type UploadFrom = keyof typeof sources;

/**
 * Last selected document, undefined if the investor cancelled. `selectDocument` also resolves to it, since the lock can
 * unmount the page meanwhile.
 */
export const useSelectDocument = (from: UploadFrom) => {
  const [document, setDocument] = useState<PickedFile>();
  const selectDocument = async () => {
    const { select, failure } = sources[from];
    try {
      const selected = await select();
      setDocument(selected);
      return selected;
    } catch (error) {
      showAlert(failure, (error as Error).message);
      return undefined;
    }
  };
  return { document, selectDocument };
};
