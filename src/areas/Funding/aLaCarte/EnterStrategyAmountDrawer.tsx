import { useEffect, useEffectEvent, useState } from 'react';

import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { EnterAmount } from '../shared/amount/EnterAmount';
import type { ValidationProps } from '../shared/amount/rules';

type AmountProps = Omit<ValidationProps, 'validationLevel' | 'velorOfferingKey' | 'strategyKey'> & {
  strategyKey: string;
  initialAmount: number;
  onAmountChanged: (amount: number) => void;
  onDismiss: () => void;
  /** Called with the typed amount when the drawer unmounts, as by the lock. */
  onLeft: (typed: number) => void;
};

/** Mounted only while the drawer is open, so that it starts from the row's amount each time. */
const StrategyAmount = ({ initialAmount, onAmountChanged, onDismiss, onLeft, ...validation }: AmountProps) => {
  const [amount, setAmount] = useState(initialAmount);
  const leave = useEffectEvent(() => onLeft(amount));
  useEffect(() => () => leave(), []);
  const save = () => {
    onAmountChanged(amount);
    onDismiss();
  };
  return (
    <EnterAmount
      {...validation}
      validationLevel="strategy-level"
      initialAmount={amount}
      onAmountChanged={setAmount}
      doneButton={{ text: 'Save', onPress: save }}
    />
  );
};

type DrawerProps = AmountProps & { show: boolean; strategyName: string };

/** Drawer for typing the amount of one strategy. */
export const EnterStrategyAmountDrawer = ({ show, strategyName, ...amount }: DrawerProps) => (
  <Drawer.Native show={show} onDismiss={amount.onDismiss} title={strategyName} headerVariant="close" padSafeArea>
    <StrategyAmount {...amount} />
  </Drawer.Native>
);
