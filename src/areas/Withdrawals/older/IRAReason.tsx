import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useUser } from '../../../core/user/selectors';
import { QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import { allowedDistributionCodes, getDistributionCodeProps } from '../shared/taxReasons';
import { withdrawal } from './withdrawal';

export const IRAReason = () => {
  const dispatch = useDispatch();
  const accountType = useSelector((state) => withdrawal.getSelectedAccount(state)?.accountType);
  const codes = allowedDistributionCodes(accountType, useUser()?.onboardingInfo?.birthday);
  return (
    <QuestionPage
      listItemType="Text"
      question="Why are you withdrawing from your IRA?"
      description="When distributing funds from an IRA, we are required to report the reason to the IRS for tax accounting purposes."
      answers={codes.map((code) => ({ value: code, props: getDistributionCodeProps(code)! }))}
      onAnswered={(code) => dispatch(withdrawal.setDistributionCode(code))}
    />
  );
};
