import { trackEvent } from '../../../core/analytics/facade';
import { back, closePages, goto } from '../../../core/navigation/commands';
import type { Thunk } from '../../../core/store/types';

const ASSET_CLASS_KEY = 'asset-class-from-allocation';
const BACK_TO_PORTFOLIO = 'Back to Portfolio';

const backToPortfolio: Thunk = (dispatch) => {
  void dispatch(trackEvent('back-to-portfolio-pressed', { text: BACK_TO_PORTFOLIO }));
  dispatch(back({ immediate: true, key: ASSET_CLASS_KEY }));
};

/** Opens the page of an asset type from an allocation. Its button returns there. */
export const openAssetClass =
  (assetType: string): Thunk =>
  (dispatch) => {
    // One from an earlier allocation, maybe with a deposit above it: the button would return to that allocation.
    dispatch(closePages([ASSET_CLASS_KEY]));
    const actionOverride = { label: BACK_TO_PORTFOLIO, action: backToPortfolio };
    dispatch(goto('AssetClass', { assetType, actionOverride }, { key: ASSET_CLASS_KEY }));
  };

const shortNames: Partial<Record<string, string>> = {
  Cryptocurrencies: 'Crypto',
  VentureCapital: 'Venture',
  PrivateCredit: 'Credit',
  RealEstate: 'Real Estate',
};

/** Display name of an asset type in an allocation. */
export const getAssetTypeLabel = (assetType: string, otherwise = assetType) => shortNames[assetType] ?? otherwise;

/** Cash has no asset class page. */
export const hasAssetClassPage = (assetType: string) => assetType !== 'Cash';
