import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';

type HeaderProps = {
  title: string;
  text: string;
  onTitleLayout: (event: LayoutChangeEvent) => void;
};

/** Large title above the tabs. Scrolls away, while the tabs stick. */
export const StrategyAllocationHeader = ({ title, text, onTitleLayout }: HeaderProps) => (
  <VelorPadded horizontalOnly useFlex={false}>
    <View onLayout={onTitleLayout}>
      <VelorText.Heading2>{title}</VelorText.Heading2>
    </View>
    <Spacer.V spacing={2} />
    <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
    <Spacer.V spacing={6} />
  </VelorPadded>
);
