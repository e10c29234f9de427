import { useColor } from '../../../../design/foundations/theme/colors';
import { MixBreakdown } from './AllocationMixDrawer';

const Breakdown = () => {
  const mix = [
    { assetTypeKey: 'Stocks', displayName: 'Stocks', color: useColor('assets.stocks.core'), amount: 6250 },
    { assetTypeKey: 'RealEstate', displayName: 'Real Estate', color: useColor('assets.bonds.core'), amount: 3700 },
    { assetTypeKey: 'Cash', displayName: 'Cash', color: useColor('assets.cash.core'), amount: 50 },
  ];
  return <MixBreakdown mix={mix} total={10_000} />;
};

export const examples = { Breakdown };
