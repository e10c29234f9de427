import { graphql } from '../../../graphql/generated/typed';

export const VelorMenuFundingFlow_QueryFragment = graphql(`
  fragment VelorMenuFundingFlow_QueryFragment on Query {
    getManagedStocksOfferingScreenData {
      ...ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragment
    }
    getIndexInvestingOfferingScreenData {
      ...IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragment
    }
  }
`);

export const VelorMenuTransferScreen_Query = graphql(`
  query VelorMenuTransferScreen_Query {
    ...VelorMenuFundingFlow_QueryFragment
  }
`);
