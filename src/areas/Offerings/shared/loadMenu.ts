import { graphQLClient } from '../../../core/graphql/client';
import { goto } from '../../../core/navigation/commands';
import { getFragmentData } from '../../../graphql/generated/typed';
import { VelorMenuFundingFlow_QueryFragment, VelorMenuTransferScreen_Query } from './offeringsMenu';

/** What the page of an offering begins with. What is known already isn't asked for again. */
export const loadMenu = async () => {
  const { data } = await graphQLClient.query({ query: VelorMenuTransferScreen_Query });
  return getFragmentData(VelorMenuFundingFlow_QueryFragment, data);
};

/** The way to an offering, for `send` of `useSending`. `onSelect` is what its button to invest does. */
export const loadOffering = async (velorOfferingKey: string, onSelect: () => void) =>
  goto('VelorOfferingScreen', { velorOfferingKey, velorMenuFundingFlowData: await loadMenu(), onSelect });
