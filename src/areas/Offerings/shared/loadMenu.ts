import { graphQLClient } from '../../../core/graphql/client';
import { goto } from '../../../core/navigation/commands';
import { getFragmentData } from '../../../graphql/generated/typed';
import { VelorMenuFundingFlow_QueryFragment, VelorMenuTransferScreen_Query } from './offeringsMenu';

/** Loads the initial data of an offering's page, from the cache if possible. */
export const loadMenu = async () => {
  const { data } = await graphQLClient.query({ query: VelorMenuTransferScreen_Query });
  return getFragmentData(VelorMenuFundingFlow_QueryFragment, data);
};

/** Loads and opens an offering, for `send` of `useSending`. `onSelect` runs when its button to invest is pressed. */
export const loadOffering = async (velorOfferingKey: string, onSelect: () => void) =>
  goto('VelorOfferingScreen', { velorOfferingKey, velorMenuFundingFlowData: await loadMenu(), onSelect });
