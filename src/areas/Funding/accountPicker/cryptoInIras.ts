import { showAlert } from '../../../platform/alert';
import type { FundingV3State } from '../shared/fundingState';
import { isInvestingInCrypto } from '../shared/readState';

const NO_CRYPTO_IN_IRAS =
  'Due to regulations, we cannot trade crypto in retirement accounts on your behalf. Please use an individual account to proceed with your investment.';

/**
 * Shows an alert instead of calling `onAllowed` if an IRA would get crypto. If the IRA is not open yet, the alert lets the
 * investor open it anyway.
 */
export const blockCryptoInIra = (
  { destinations = [] }: Pick<FundingV3State, 'destinations'>,
  account: { isIra: boolean; isOffer?: boolean },
  onAllowed: () => unknown,
) => {
  if (!account.isIra || !isInvestingInCrypto(destinations)) {
    onAllowed();
    return;
  }
  showAlert('Crypto is ineligible for IRAs', NO_CRYPTO_IN_IRAS, [
    { text: 'Ok' },
    ...(account.isOffer ? [{ text: 'Open Anyway', onPress: () => void onAllowed() }] : []),
  ]);
};
