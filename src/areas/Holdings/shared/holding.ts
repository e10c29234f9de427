import type { HoldingInfoTypeAllPerformanceDetailsFieldsFragment } from '../../../graphql/generated/operations';

/** Holding of a strategy, or only its name when the service has no data about it. */
export type Holding = HoldingInfoTypeAllPerformanceDetailsFieldsFragment;

export type HoldingWithData = Extract<Holding, { __typename: 'HoldingInfoType' }>;

export const holdingHasData = (holding: Holding): holding is HoldingWithData =>
  holding.__typename === 'HoldingInfoType';
