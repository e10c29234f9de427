import { useState } from 'react';

import { VelorText } from '../../../../design/foundations/text/Text';
import { YieldWidget } from './YieldWidget';

const yields = ['5.67%', '4.31%', '12.05%', ''];

const Current = () => {
  const [place, setPlace] = useState(0);
  return (
    <>
      <YieldWidget yieldValue={yields[place]} subtitle="Current Yield" includeShield height={200} />
      <VelorText.Button onPress={() => setPlace((place + 1) % yields.length)}>Another yield</VelorText.Button>
    </>
  );
};

export const examples = { Current };
