/*
 * Provides two drawers for the interval fund risk content, one with questions and one with
 * disclosures. FAQDrawer reshapes the query result for NeedHelpDrawer, while DisclosuresDrawer
 * lays out a single text itself. Both call their setter with false only, so opening them is up to
 * the parent that holds the state.
 */
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { IntervalFundRiskScreenQuery } from '../../../graphql/generated/operations';
import { NeedHelpDrawer } from '../help/NeedHelpDrawer';

type Flow = NonNullable<IntervalFundRiskScreenQuery['fundingFlow']>;
/**
 * Two levels can be null, the flow and the content inside it, and both are stripped so that the
 * props can index the type. The drawer fields keep their own null, hence the optional chaining
 * below.
 */
type Content = NonNullable<Flow['intervalFundRiskScreenContent']>;

type FAQDrawerProps = {
  showFaqDrawer: boolean;
  setShowFaqDrawer: (show: boolean) => void;
  content: Content['frequentlyAskedQuestionDrawer'];
};

/**
 * A null question list becomes an empty one, so the drawer still opens with its buttons. Each
 * answer becomes a single 'markdownText' block.
 */
export const FAQDrawer = ({ showFaqDrawer, setShowFaqDrawer, content }: FAQDrawerProps) => (
  <NeedHelpDrawer
    show={showFaqDrawer}
    onDismiss={() => setShowFaqDrawer(false)}
    title={content?.header ?? ''}
    description={content?.subheader ?? ''}
    questionsAndAnswers={(content?.frequentlyAskedQuestions ?? []).map(({ question, answer }) => ({
      question: question ?? '',
      answer: [{ type: 'markdownText', text: answer ?? '' }],
    }))}
    chatVariant="tertiary"
    closeVariant="secondary"
  />
);

type DisclosuresDrawerProps = {
  showDisclosuresDrawer: boolean;
  setShowDisclosuresDrawer: (show: boolean) => void;
  content: Content['disclosuresDrawer'];
};

export const DisclosuresDrawer = ({
  showDisclosuresDrawer,
  setShowDisclosuresDrawer,
  content,
}: DisclosuresDrawerProps) => {
  // Shared by the drawer's own dismissal and the button, so both ways out leave the same state.
  const close = () => setShowDisclosuresDrawer(false);
  return (
    <Drawer show={showDisclosuresDrawer} onDismiss={close} title={content?.header ?? ''}>
      <Spacer.V spacing={1} />
      <VelorText.BodyOne color="text.secondary">{content?.text}</VelorText.BodyOne>
      <Spacer.V spacing={8} />
      <VDLButton variant="primary" text={content?.buttonText ?? ''} onPress={close} />
    </Drawer>
  );
};
