import { createContext, useContext } from 'react';

import type { RouteParams } from '../../../core/navigation/routes';

type AssetClassCTA = Pick<RouteParams['AssetClass'], 'actionOverride'>;

const AssetClassCTAContext = createContext<AssetClassCTA>({});

/** What the buttons of the page, and of strategies that open above it, do in place of their own action. */
export const AssetClassCTAContextProvider = AssetClassCTAContext.Provider;
export const useAssetClassCTAContext = () => useContext(AssetClassCTAContext);
