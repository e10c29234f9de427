import { useDispatch } from '../../../core/store/hooks';
import { type Answer, QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import { OnboardAppBar } from '../../Onboarding/shared/OnboardAppBar';
import { microLink } from './microLink';

const answers: Answer<'checking' | 'savings'>[] = [
  { value: 'checking', props: { title: 'Checking' } },
  { value: 'savings', props: { title: 'Savings' } },
];

export const BankAccountType = () => {
  const dispatch = useDispatch();
  return (
    <QuestionPage
      AppBar={<OnboardAppBar.MultiRowNoProgressBar showBackButton title="Account Type" />}
      question="Account Type"
      answers={answers}
      onAnswered={(type) => void dispatch(microLink.setAccountType(type))}
    />
  );
};
