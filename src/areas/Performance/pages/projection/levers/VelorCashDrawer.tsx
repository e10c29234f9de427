import { LeverBody, LeverView, type LeverViewProps } from './LeverView';

/** Drawer to invest the cash of the account. */
export const VelorCashDrawer = ({
  body,
  velorCashValue,
  ...view
}: LeverViewProps & { velorCashValue?: number | null }) => (
  <LeverView
    {...view}
    screenName="WealthPortfolioFutureInvestVelorCash"
    flowType="default-funding-flow"
    flowState={{ amount: velorCashValue, sourceType: 'cash' }}
  >
    <LeverBody body={body} />
  </LeverView>
);
