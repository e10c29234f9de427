/*
 * Lets the user pick a weekly amount on a slider and hands it to the lever frame as the state of a
 * recurring funding flow. The parent owns the value: the slider reports movement, the rounded
 * amount goes up through setValue, and the new prop feeds the text, the slider and the flow alike.
 */
import { numberFormat } from '../../../../../core/format/numberFormat';
import { Spacer } from '../../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../../design/foundations/text/Text';
import { everyMonday } from '../../../../Funding/shared/newRecurring';
import { HorizontalNumericSlider } from './HorizontalNumericSlider';
import { LeverBody, LeverView, type LeverViewProps } from './LeverView';

interface RecurringDepositProps extends LeverViewProps {
  value: number;
  setValue: (value: number) => void;
}

/**
 * Step of the amount: 137 / 25 is 5.48 and rounds to 125, while 138 / 25 is 5.52 and rounds to
 * 150. The limits 100 and 1000 are multiples of it, so rounding a value between them cannot leave
 * the range; keep that true when changing any of the three.
 */
const notch = 25;

/** Drawer to set up a weekly deposit. */
export const RecurringDeposit = ({ body, value, setValue, ...view }: RecurringDepositProps) => {
  const amount = numberFormat.formatAsDollars(value, 0);
  return (
    <LeverView
      {...view}
      screenName="WealthPortfolioFutureRecurringInvestment"
      flowType="default-funding-flow"
      flowState={{ isRecurring: true, recurring: everyMonday, amount: value, sourceType: 'external' }}
    >
      <LeverBody body={body} />
      <VelorText.MoneyTwo color="accent.core" centered>
        {amount}
      </VelorText.MoneyTwo>
      <Spacer.V spacing={4} />
      <HorizontalNumericSlider
        name="Weekly amount"
        valueText={amount}
        value={value}
        // Rounds values between two notches.
        setValue={(moved) => setValue(Math.round(moved / notch) * notch)}
        minValueAllowed={100}
        maxValueAllowed={1000}
        notchValue={notch}
        bigNotchInterval={4}
        notchSpacing={24}
        sightColor="accent.core"
      />
      <Spacer.V spacing={6} />
    </LeverView>
  );
};
