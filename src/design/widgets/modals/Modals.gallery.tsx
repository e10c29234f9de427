import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { VelorBackground } from '../backgrounds/VelorBackground';
import { BasicModal } from './BasicModal';
import { type PanelProps, useStandaloneModal } from './useStandaloneModal';

const Panel = ({ onExit }: PanelProps<undefined>) => (
  <BasicModal
    ViewBody={
      <VelorBackground overrideColor="#E8EAFD">
        <VelorText.Button onPress={onExit}>Close</VelorText.Button>
      </VelorBackground>
    }
  />
);

const Standalone = () => {
  const panel = useStandaloneModal(Panel);
  return (
    <View style={{ height: 300, overflow: 'hidden' }}>
      <VelorText.Button onPress={() => panel.open()}>Open a panel</VelorText.Button>
      {panel.render()}
    </View>
  );
};

export const examples = { Standalone };
