import type { DrawerControls } from '../../../../sdui/globalDrawer/registry';
import { YieldboxRebalanceSplashAfterTaxDrawer, YieldboxRebalanceSplashToplineDrawer } from './DrawerVariants';
import type { Rebalance } from './schema';

const variants = {
  topline: YieldboxRebalanceSplashToplineDrawer,
  afterTax: YieldboxRebalanceSplashAfterTaxDrawer,
};

/** Announces that Yieldbox has moved an account's cash from one fund to another. */
export const YieldboxRebalanceDrawer = ({ show, onDismiss, ...parsedProps }: DrawerControls & Rebalance) => {
  const Variant = variants[parsedProps.type];
  return <Variant show={show} onDismiss={onDismiss} parsedProps={parsedProps} />;
};
