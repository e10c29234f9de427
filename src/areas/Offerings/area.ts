import type { VelorMenuFundingFlow_QueryFragmentFragment } from '../../graphql/generated/typed/graphql';
import type { Thunk } from '../../core/store/types';
import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';

const VelorMenuScreens = ['VelorOfferingScreen', 'VelorMenuScreen'] as const;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof VelorMenuScreens> {
    /** The action stands in the place of the page's own button. */
    AssetClass: { assetType?: string; actionOverride?: { label: string; action: Thunk } };
    VelorOfferingScreen: {
      velorOfferingKey: string;
      velorMenuFundingFlowData?: VelorMenuFundingFlow_QueryFragmentFragment | null;
      onSelect: () => void;
    };
  }
}

export const offerings: Area = {
  name: 'Offerings',
  routes: { signedIn: { ...notBuiltPages(['AssetClass']), ...notBuiltPages(VelorMenuScreens) } },
};
