import type { HoldingInfoTypeAllPerformanceDetailsFieldsFragment } from '../../../graphql/generated/operations';

/** A holding of a strategy, or the name of one about which the service found nothing. */
export type Holding = HoldingInfoTypeAllPerformanceDetailsFieldsFragment;

export type HoldingWithData = Extract<Holding, { __typename: 'HoldingInfoType' }>;

export const holdingHasData = (holding: Holding): holding is HoldingWithData =>
  holding.__typename === 'HoldingInfoType';
