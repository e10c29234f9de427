import { createContext, useContext } from 'react';

import type { RouteParams } from '../../../core/navigation/routes';

type AssetClassCTA = Pick<RouteParams['AssetClass'], 'actionOverride'>;

const AssetClassCTAContext = createContext<AssetClassCTA>({});

/** Replaces the action of the page's buttons, and of those of strategies opened from it. */
export const AssetClassCTAContextProvider = AssetClassCTAContext.Provider;
export const useAssetClassCTAContext = () => useContext(AssetClassCTAContext);
