/*
 * Shows a drawer with expandable help content and two buttons, one to chat with support and one to
 * close. The caller owns whether it is open, while the chat hook supplies the state and message of
 * a second drawer, nested inside, for when chat is unavailable.
 */
import { type ComponentProps, Fragment } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Divider } from '../../../design/widgets/basics/Divider';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';
import { FaqQuestion, type FaqQuestionProps } from '../../Fees/shared/FaqQuestion';

/**
 * The question text doubles as the React key of its entry, so the questions within one content
 * object must differ from each other.
 */
export type HelpContent = { title: string; description: string; questionsAndAnswers: FaqQuestionProps[] };

type Variant = ComponentProps<typeof VDLButton>['variant'];

type NeedHelpDrawerProps = HelpContent & {
  show: boolean;
  onDismiss: () => void;
  /**
   * The two variants let a caller shift the emphasis between the buttons. Left out, chat is
   * 'primary' and close is 'tertiary'; the interval fund FAQ passes 'tertiary' and 'secondary' to
   * make chat the quieter one.
   */
  chatVariant?: Variant;
  closeVariant?: Variant;
};

/** Frequent questions about a page, and a way to contact support. */
export const NeedHelpDrawer = ({
  title,
  description,
  questionsAndAnswers,
  show,
  onDismiss,
  chatVariant = 'primary',
  closeVariant = 'tertiary',
}: NeedHelpDrawerProps) => {
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  return (
    <Drawer show={show} onDismiss={onDismiss} title={title} subtitle={description} closeButtonType="X">
      {questionsAndAnswers.map((entry) => (
        <Fragment key={entry.question}>
          <FaqQuestion {...entry} />
          <Divider />
        </Fragment>
      ))}
      <Spacer.V spacing={8} />
      <VDLButton variant={chatVariant} text="Chat with support" onPress={onOpenCRM} />
      <Spacer.V spacing={2} />
      <VDLButton variant={closeVariant} text="Close" onPress={onDismiss} />
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </Drawer>
  );
};
