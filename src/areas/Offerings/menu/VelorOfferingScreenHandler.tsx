/*
 * Picks the screen of an offering by its key and feeds it from two sources: the data in the
 * navigation params and a fresh query. Both known offerings read their own field from the query
 * result first and fall back to the passed data, so a page can show before the response arrives.
 */
import { getFragmentData } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { getFunctionParam } from '../shared/functionParam';
import { VelorMenuFundingFlow_QueryFragment, VelorMenuTransferScreen_Query } from '../shared/offeringsMenu';
import { EmptyPage } from './EmptyPage';
import { IndexInvestingScreen } from './indexInvesting/IndexInvestingScreen';
import { ManagedStocksScreen } from './managedStocks/ManagedStocksScreen';

const ignore = () => {};

/** Page of an offering. Refetches the data that the previous page passed: it may be old. */
export const VelorOfferingScreenHandler = ({ navigation }: ScreenProps<'VelorOfferingScreen'>) => {
  const preloaded = navigation.getParam('velorMenuFundingFlowData');
  // The fallback keeps onTapInvest callable when the params hold no usable function.
  const onTapInvest = getFunctionParam(navigation.getParam('onSelect')) ?? ignore;
  // 'cache-and-network' serves cached data at once and still asks the network, so a later render
  // can replace what is on screen.
  const { data, previousData, loading } = useQuery(VelorMenuTransferScreen_Query, { fetchPolicy: 'cache-and-network' });
  if (!preloaded) throw new Error('velorMenuFundingFlowData is required');

  const latest = getFragmentData(VelorMenuFundingFlow_QueryFragment, data ?? previousData);
  // Empty content is accepted while the query loads, and the caller then shows EmptyPage. Once
  // loading has ended, missing content throws.
  const requireContent = <Content,>(content: Content) => {
    if (!content && !loading) throw new Error('The response contains no data for this offering');
    return content;
  };
  switch (navigation.getParam('velorOfferingKey')) {
    case 'managed-stocks': {
      const content = requireContent(
        latest?.getManagedStocksOfferingScreenData ?? preloaded.getManagedStocksOfferingScreenData,
      );
      return content ? (
        <ManagedStocksScreen managedStocksScreenDataFragment={content} onTapInvest={onTapInvest} />
      ) : (
        <EmptyPage />
      );
    }
    case 'index-investing': {
      const content = requireContent(
        latest?.getIndexInvestingOfferingScreenData ?? preloaded.getIndexInvestingOfferingScreenData,
      );
      return content ? (
        <IndexInvestingScreen indexInvestingScreenDataFragment={content} onTapInvest={onTapInvest} />
      ) : (
        <EmptyPage />
      );
    }
    // An unknown key gives an empty page, not an error.
    default:
      return <EmptyPage />;
  }
};
