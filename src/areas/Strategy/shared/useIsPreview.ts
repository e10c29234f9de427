import { useNavigation } from '../../../navigation/hooks';
import { useIsAboveDeposit } from '../../Funding/shared/useIsAboveDeposit';

/**
 * Whether this page was opened as a preview, or during a deposit. Hide everything that starts another flow then: it would
 * end the deposit.
 */
export const useIsPreview = () => {
  const { params } = useNavigation().state;
  return useIsAboveDeposit() || params?.previewOnly === true;
};
