import { useMemo } from 'react';

import { refetchActive } from '../../../core/graphql/refetchActive';
import { useIdvRequirementsQuery } from '../../../graphql/generated/operations';
import type { IdvRequirement } from '../../../graphql/generated/schema';
import { docRequiresUpload, mergeLicenseAndSelfie, requiresUserUpload } from '../shared/identity/requirements';
import { useIDVRequirements } from '../shared/identity/useUserUploadRequired';

/** Required documents for lists. `needsUpload` is true until they are loaded. */
export const useRequiredDocumentList = () => {
  const { data, loading, error, refetch } = useIdvRequirementsQuery();
  const requirements = data?.idvRequirements;
  const documents = useMemo(() => requirements && mergeLicenseAndSelfie(requirements), [requirements]);
  // Keep the loaded documents when a refetch fails.
  return {
    documents,
    loading,
    error: documents ? undefined : error,
    refetch,
    needsUpload: !documents || requiresUserUpload(documents),
  };
};

export type RequiredDocument = NonNullable<ReturnType<typeof useRequiredDocumentList>['documents']>[number];

/** Refetches the required documents if a page shows them. */
export const refreshIDVRequirements = () => refetchActive('IdvRequirements');

/** Checks a single document, without merging it with the selfie. */
export const useDoesNeedDocument = (type: IdvRequirement) => {
  const requirement = useIDVRequirements().data?.idvRequirements?.find((entry) => entry.type === type);
  return Boolean(requirement && docRequiresUpload(requirement.status));
};
