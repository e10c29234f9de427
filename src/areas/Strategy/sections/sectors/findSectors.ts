import type { HoldingDimensionFieldsFragment } from '../../../../graphql/generated/operations';

export const findSectors = (dimensions?: readonly (HoldingDimensionFieldsFragment | null)[] | null) =>
  dimensions?.find((dimension) => dimension?.dimensionKey === 'industry');
