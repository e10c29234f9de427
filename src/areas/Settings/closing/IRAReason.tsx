import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { QuestionPage } from '../../Onboarding/shared/QuestionPage';
import { distributionCodes, getDistributionCodeProps } from '../../Withdrawals/shared/taxReasons';
import { closeAccount } from './closeAccount';
import { useStep } from './useStep';
import { useTrackWhenShown } from './useTrackWhenShown';

const current_screen = 'accountclosure/reason';

/** Without the one that says that the money stays in the account: it goes to a bank. */
const answers = distributionCodes
  .filter((code) => code !== 'cash')
  .map((code) => ({ value: code, props: getDistributionCodeProps(code)! }));

export const CloseAccount = () => {
  useStep('close/ira-reason');
  useTrackWhenShown(current_screen, { current_screen });
  const dispatch = useDispatch();
  const track = useTrackEvent();
  return (
    <QuestionPage
      listItemType="Text"
      question="Why are you closing your IRA account?"
      description="When distributing funds from an IRA, we are required to report the reason to the IRS for tax accounting purposes."
      answers={answers}
      onAnswered={(reason) => {
        void track('clicked-reason', { current_screen, reason });
        dispatch(closeAccount.setIRAReason(reason));
      }}
    />
  );
};
