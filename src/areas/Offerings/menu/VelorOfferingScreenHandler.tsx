import { getFragmentData } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { givenFunction } from '../shared/givenFunction';
import { VelorMenuFundingFlow_QueryFragment, VelorMenuTransferScreen_Query } from '../shared/offeringsMenu';
import { EmptyPage } from './EmptyPage';
import { IndexInvestingScreen } from './indexInvesting/IndexInvestingScreen';
import { ManagedStocksScreen } from './managedStocks/ManagedStocksScreen';

const ignore = () => {};

/** Page of an offering. Refetches the data that the previous page passed: it may be old. */
export const VelorOfferingScreenHandler = ({ navigation }: ScreenProps<'VelorOfferingScreen'>) => {
  const given = navigation.getParam('velorMenuFundingFlowData');
  const onTapInvest = givenFunction(navigation.getParam('onSelect')) ?? ignore;
  const { data, previousData, loading } = useQuery(VelorMenuTransferScreen_Query, { fetchPolicy: 'cache-and-network' });
  if (!given) throw new Error('velorMenuFundingFlowData is required');

  const latest = getFragmentData(VelorMenuFundingFlow_QueryFragment, data ?? previousData);
  const need = <Content,>(content: Content) => {
    if (!content && !loading) throw new Error('The service has sent nothing about this offering');
    return content;
  };
  switch (navigation.getParam('velorOfferingKey')) {
    case 'managed-stocks': {
      const content = need(latest?.getManagedStocksOfferingScreenData ?? given.getManagedStocksOfferingScreenData);
      return content ? (
        <ManagedStocksScreen managedStocksScreenDataFragment={content} onTapInvest={onTapInvest} />
      ) : (
        <EmptyPage />
      );
    }
    case 'index-investing': {
      const content = need(latest?.getIndexInvestingOfferingScreenData ?? given.getIndexInvestingOfferingScreenData);
      return content ? (
        <IndexInvestingScreen indexInvestingScreenDataFragment={content} onTapInvest={onTapInvest} />
      ) : (
        <EmptyPage />
      );
    }
    default:
      return <EmptyPage />;
  }
};
