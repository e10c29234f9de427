/*
 * Lets a person step through amounts of growing length to watch characters come and go and the
 * text shrink, and shake the amount as if it had been refused.
 */
import { useRef, useState } from 'react';

import { Row } from '../../foundations/layout/Layout';
import { VelorText } from '../../foundations/text/Text';
import { AmountText } from './AmountText';
import type { ShakeHandle } from './Shakeable';

/**
 * From 2 to 11 characters, with steps that add a comma or several characters at once.
 */
const amounts = ['$0', '$1', '$12', '$123', '$1,234', '$12,345', '$123,456.78'];

const Typed = () => {
  const [place, setPlace] = useState(4);
  const amount = useRef<ShakeHandle>(null);
  // Keeps the place between 0 and 6, so "Less" at `$0` and "More" at the last amount change
  // nothing.
  const move = (by: number) => setPlace((now) => Math.min(Math.max(now + by, 0), amounts.length - 1));
  return (
    <>
      <AmountText ref={amount}>{amounts[place] ?? ''}</AmountText>
      <Row.SpaceAround>
        <VelorText.Button onPress={() => move(-1)}>Less</VelorText.Button>
        <VelorText.Button onPress={() => move(1)}>More</VelorText.Button>
        <VelorText.Button onPress={() => amount.current?.shake()}>Refuse</VelorText.Button>
      </Row.SpaceAround>
    </>
  );
};

export const examples = { Typed };
