import { useMemo } from 'react';

import { refetchActive } from '../../../core/graphql/refetchActive';
import { useIdvRequirementsQuery } from '../../../graphql/generated/operations';
import type { IdvRequirement } from '../../../graphql/generated/schema';
import { docRequiresUpload, mergeLicenseAndSelfie, requiresUserUpload } from '../shared/identity/requirements';
import { useIDVRequirements } from '../shared/identity/useUserUploadRequired';

/** The documents as lists show them. Until they are known, something counts as missing. */
export const useRequiredDocumentList = () => {
  const { data, loading, error, refetch } = useIdvRequirementsQuery();
  const requirements = data?.idvRequirements;
  const documents = useMemo(() => requirements && mergeLicenseAndSelfie(requirements), [requirements]);
  // Those that are known stay when the next question fails.
  return {
    documents,
    loading,
    error: documents ? undefined : error,
    refetch,
    needsUpload: !documents || requiresUserUpload(documents),
  };
};

export type RequiredDocument = NonNullable<ReturnType<typeof useRequiredDocumentList>['documents']>[number];

/** Asks again for what the investor has to send, as far as a page shows it. */
export const refreshIDVRequirements = () => refetchActive('IdvRequirements');

/** Whether that very document is missing, whatever it is listed with. */
export const useDoesNeedDocument = (type: IdvRequirement) => {
  const requirement = useIDVRequirements().data?.idvRequirements?.find((entry) => entry.type === type);
  return Boolean(requirement && docRequiresUpload(requirement.status));
};
