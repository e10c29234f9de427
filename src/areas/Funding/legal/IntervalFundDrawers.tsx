import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { List } from '../../../design/widgets/list/List';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';
import type { IntervalFundRiskScreenQuery } from '../../../graphql/generated/operations';
import { FaqQuestion } from '../../Fees/shared/FaqQuestion';

type Flow = NonNullable<IntervalFundRiskScreenQuery['fundingFlow']>;
type Content = NonNullable<Flow['intervalFundRiskScreenContent']>;

type FAQDrawerProps = {
  showFaqDrawer: boolean;
  setShowFaqDrawer: (show: boolean) => void;
  content: Content['frequentlyAskedQuestionDrawer'];
};

export const FAQDrawer = ({ showFaqDrawer, setShowFaqDrawer, content }: FAQDrawerProps) => {
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  const close = () => setShowFaqDrawer(false);
  return (
    <>
      <Drawer show={showFaqDrawer} onDismiss={close} title={content?.header ?? ''}>
        {Boolean(content?.subheader) && (
          <VelorText.BodyOne color="text.secondary">{content?.subheader}</VelorText.BodyOne>
        )}
        <Spacer.V spacing={4} />
        <List useTopLine>
          {content?.frequentlyAskedQuestions?.map(({ question, answer }) => (
            <FaqQuestion
              key={question}
              question={question ?? ''}
              answer={[{ type: 'markdownText', text: answer ?? '' }]}
            />
          ))}
        </List>
        <Spacer.V spacing={8} />
        <VDLButton variant="tertiary" text="Chat with support" onPress={onOpenCRM} />
        <Spacer.V spacing={2} />
        <VDLButton variant="secondary" text="Close" onPress={close} />
      </Drawer>
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </>
  );
};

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
