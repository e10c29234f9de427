import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import type { FundingV3State } from '../shared/fundingState';

type HeaderProps = {
  investmentPreference?: FundingV3State['investingPreference'];
  onTitleLayout: (event: LayoutChangeEvent) => void;
};

/** The large title above the tabs. It scrolls away; they stay. */
export const StrategyAllocationHeader = ({ investmentPreference, onTitleLayout }: HeaderProps) => {
  const isOwnChoice = investmentPreference === 'diy_preference';
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={2} />
      <View onLayout={onTitleLayout}>
        <VelorText.Heading3>{isOwnChoice ? 'Choose Investments' : 'Customize Allocation'}</VelorText.Heading3>
      </View>
      <Spacer.V spacing={2} />
      <VelorText.BodyOne color="text.secondary">
        {isOwnChoice
          ? 'Select which strategies to add to your portfolio'
          : 'You can choose to increase and decrease the breakdown of your investment.'}
      </VelorText.BodyOne>
      <Spacer.V spacing={6} />
    </VelorPadded>
  );
};
