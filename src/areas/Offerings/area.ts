import type { VelorMenuFundingFlow_QueryFragmentFragment } from '../../graphql/generated/typed/graphql';
import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';

const VelorMenuScreens = ['VelorOfferingScreen', 'VelorMenuScreen'] as const;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof VelorMenuScreens> {
    AssetClass: NoParams;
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
