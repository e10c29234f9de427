import { IRA_COMPARISON_PNG_URL } from '../../../core/links';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { VelorQuestion } from '../../../design/widgets/simple-page/QuestionPage';
import { OnboardAppBar } from '../shared/OnboardAppBar';
import { openAccount } from './openAccount';
import { iraKinds, labelOf, toAnswers } from './options';

export const question = 'What type of retirement account?';

export const answers = toAnswers(iraKinds);

export const toText = (kind: unknown) => labelOf(iraKinds, kind) || 'UNKNOWN';

export const AccountTypeIRA = () => {
  const dispatch = useDispatch();
  return (
    <VelorQuestion.Text
      question={question}
      AppBar={<OnboardAppBar.MultiRowBack title={question} />}
      answers={answers}
      onAnswered={(kind) => dispatch(openAccount.setCreateAccountType(kind))}
    >
      <Spacer.V spacing={3} />
      <VelorText.Caption>
        Here’s a <VelorLink title="quick comparison" href={IRA_COMPARISON_PNG_URL} /> of these IRA types if you need
        some pointers. Be sure to check whether you qualify based on your income, age, etc. If you want to roll over an
        existing IRA, 401(k), or 403(b), please select the equivalent IRA type below.
      </VelorText.Caption>
    </VelorQuestion.Text>
  );
};
