import { useState } from 'react';

import { VelorText } from '../../../../design/foundations/text/Text';
import { YieldSearchingWidget } from './YieldSearchingWidget';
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

const funds = ['fund-cash-reserve', 'fund-treasury', 'fund-municipal'].map((name, place) => ({
  icon: `/pictures/badge/${name}.svg`,
  yield: `${3 + place}.${place}5%`,
}));

const Searching = () => <YieldSearchingWidget funds={funds} />;

export const examples = { Current, Searching };
