import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useUser } from '../../../core/user/selectors';
import { QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import { allowedDistributionCodes, getDistributionCodeProps } from '../../Withdrawals/shared/taxReasons';
import { closeAccount } from './closeAccount';
import { useStep } from './useStep';
import { useTrackWhenShown } from './useTrackWhenShown';

const current_screen = 'accountclosure/reason';

export const CloseAccount = () => {
  useStep('close/ira-reason');
  useTrackWhenShown(current_screen, { current_screen });
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const accountType = useSelector((state) => closeAccount.getSelectedAccount(state, { quiet: true })?.accountType);
  // Leaves out "cash", which keeps the money in the account: on closing, it goes to a bank.
  const codes = allowedDistributionCodes(accountType, useUser()?.onboardingInfo?.birthday).filter(
    (code) => code !== 'cash',
  );
  return (
    <QuestionPage
      listItemType="Text"
      question="Why are you closing your IRA account?"
      description="When distributing funds from an IRA, we are required to report the reason to the IRS for tax accounting purposes."
      answers={codes.map((code) => ({ value: code, props: getDistributionCodeProps(code)! }))}
      onAnswered={(reason) => {
        void track('clicked-reason', { current_screen, reason });
        dispatch(closeAccount.setIRAReason(reason));
      }}
    />
  );
};
