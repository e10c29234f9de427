/*
 * Replays the confetti on request: each press changes the key, so React mounts a new `Confetti`,
 * and its fall starts from the beginning.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { Confetti } from './Confetti';

const Burst = () => {
  const [burst, setBurst] = useState(0);
  return (
    <View style={{ height: 600 }}>
      <VelorText.Button onPress={() => setBurst(burst + 1)}>Again</VelorText.Button>
      <Confetti key={burst} />
    </View>
  );
};

export const examples = { Burst };
