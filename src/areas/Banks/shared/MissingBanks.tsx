import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { useRetry } from '../../Settings/shared/useRetry';

/**
 * Takes the place of banks that failed to load, and loads them again. Don't offer to add a bank until then: the investor
 * may have one.
 */
export const MissingBanks = () => {
  const areKnown = useSelector((state) => admin.areBanksKnown(state));
  const request = useSelector((state) => admin.banksRequest(state));
  useRetry(request, () => admin.fetchBanks());
  if (areKnown) return null;
  return request.inFlight ? (
    <Spinner />
  ) : (
    <VelorText.BodyOne color="text.secondary">{request.errorMsg}</VelorText.BodyOne>
  );
};
