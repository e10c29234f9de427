import { IdvRequirement, IdvRequirementStatus } from '../../../../graphql/generated/schema';

interface Requirement {
  type: IdvRequirement;
  status: IdvRequirementStatus | null;
  name: string | null;
}

export const docRequiresUpload = (status: IdvRequirementStatus | null) =>
  status === IdvRequirementStatus.NEEDS_SUBMISSION || status === IdvRequirementStatus.NEEDS_RESUBMISSION;

export const docHasError = (status: IdvRequirementStatus | null) =>
  status === IdvRequirementStatus.REJECTED || status === IdvRequirementStatus.NEEDS_RESUBMISSION;

/** Merges an identity document and a selfie into one entry with the document's status: one scan takes both. */
export const mergeLicenseAndSelfie = <Entry extends Requirement>(requirements: readonly Entry[]) => {
  const has = (type: IdvRequirement) => requirements.some((entry) => entry.type === type);
  if (!has(IdvRequirement.ID) || !has(IdvRequirement.SELFIE)) return requirements;
  return requirements
    .filter(({ type }) => type !== IdvRequirement.SELFIE)
    .map((entry) => (entry.type === IdvRequirement.ID ? { ...entry, name: `${entry.name} and Selfie` } : entry));
};

export const requiresUserUpload = (requirements: readonly Requirement[]) =>
  mergeLicenseAndSelfie(requirements).some(({ status }) => docRequiresUpload(status));
