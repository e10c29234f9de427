import { useMemo } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import type { IdvRequirement, IdvRequirementStatus } from '../../../graphql/generated/schema';

type Requirement = { type: IdvRequirement; status: IdvRequirementStatus | null };

export const useDocumentAnalytics = () => {
  const track = useTrackEvent();
  return useMemo(
    () => ({
      trackDocumentItemPressed: ({ type, status }: Requirement) =>
        void track('document-upload-item-pressed', { type, status }),
      trackDocumentListPageOpened: (requiredDocuments: Requirement[]) =>
        void track('document-upload-list-viewed', { requiredDocuments }),
      trackDocVUploadComplete: (type: string) => void track('document-upload-docv-success', { type }),
      trackManualUploadComplete: (type: string) => void track('document-upload-manual-success', { type }),
    }),
    [track],
  );
};
