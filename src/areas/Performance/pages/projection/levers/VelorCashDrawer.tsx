import { LeverBody, LeverView, type LeverViewProps } from './LeverView';

/** Invests what lies in the account as cash. */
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
