import { useDispatch } from '../../../core/store/hooks';
import type { StoreAction } from '../../../core/store/types';
import { VelorQuestion } from '../../../design/widgets/simple-page/QuestionPage';
import { OnboardAppBar } from '../shared/OnboardAppBar';
import { openAccount } from './openAccount';

const questions = {
  control: 'Are you or a family member an officer, director or 10% shareholder of a publicly traded company?',
  firm: 'Do you work for a brokerage or FINRA registered firm?',
  political: 'Are you or an immediate family member a politically exposed person?',
};

const rows = Object.entries(questions).map(([value, title]) => ({ value, props: { title } }));

export const CombinedDisclosures = () => {
  const dispatch = useDispatch();
  const title = "These don't apply to most people but let us know if they apply to you.";
  const askEach = () => dispatch(openAccount.askDisclosures());
  return (
    <VelorQuestion.Text
      question={title}
      AppBar={<OnboardAppBar.MultiRowBack title={title} />}
      answers={rows}
      onAnswered={askEach}
      button={{
        text: 'No to all of the above',
        status: 'active',
        onPress: () => dispatch(openAccount.declineDisclosures()),
      }}
      footerLink={{ text: 'ONE OR MORE APPLY TO ME', onPress: askEach }}
    />
  );
};

const yesNoAnswers = [
  { value: false, props: { title: 'No' } },
  { value: true, props: { title: 'Yes' } },
];

const disclosure = (question: string, answer: (applies: boolean) => StoreAction) =>
  function Disclosure() {
    const dispatch = useDispatch();
    return (
      <VelorQuestion.Text
        question={question}
        answers={yesNoAnswers}
        onAnswered={(applies) => dispatch(answer(applies))}
      />
    );
  };

export const ControlPersonQuestion = disclosure(questions.control, (applies) => openAccount.setControlPerson(applies));
export const FirmAffiliationQuestion = disclosure(questions.firm, (applies) => openAccount.setFirmAffiliation(applies));
export const PoliticalQuestion = disclosure(questions.political, (applies) =>
  openAccount.setPoliticalExposure(applies),
);
