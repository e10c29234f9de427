import { useState } from 'react';

import { VelorText } from '../../../../design/foundations/text/Text';
import { YieldSearchingWidget } from './YieldSearchingWidget';
import { YieldWidget } from './YieldWidget';

const yields = ['5.67%', '4.31%', '12.05%', ''];

const Current = () => {
  const [index, setIndex] = useState(0);
  return (
    <>
      <YieldWidget yieldValue={yields[index]} subtitle="Current Yield" includeShield height={200} />
      <VelorText.Button onPress={() => setIndex((index + 1) % yields.length)}>Another yield</VelorText.Button>
    </>
  );
};

const funds = ['fund-cash-reserve', 'fund-treasury', 'fund-municipal'].map((name, index) => ({
  icon: `/pictures/badge/${name}.svg`,
  yield: `${3 + index}.${index}5%`,
}));

const Searching = () => <YieldSearchingWidget funds={funds} />;

export const examples = { Current, Searching };
