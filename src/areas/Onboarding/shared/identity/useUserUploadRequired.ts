import { useEffect } from 'react';

import { useBadges } from '../../../../design/widgets/badges/badgeContext';
import { useIdvRequirementsQuery } from '../../../../graphql/generated/operations';
import { requiresUserUpload } from './requirements';

type Options = Parameters<typeof useIdvRequirementsQuery>[0];

/** Loads the required identity documents and updates their badge. */
export const useIDVRequirements = (options?: Options) => {
  const query = useIdvRequirementsQuery(options);
  const { ensureActive, ensureInactive } = useBadges();
  const requirements = query.data?.idvRequirements;
  const isRequired = requirements && requiresUserUpload(requirements);
  useEffect(() => {
    if (isRequired === true) ensureActive('docs-required');
    if (isRequired === false) ensureInactive('docs-required');
  }, [isRequired, ensureActive, ensureInactive]);
  return query;
};

/** Tells whether documents are missing. False until they are loaded. */
export const useUserUploadRequired = () => {
  const { data } = useIDVRequirements({ nextFetchPolicy: 'cache-and-network' });
  return requiresUserUpload(data?.idvRequirements ?? []);
};
