/*
 * Offers a button that opens a drawer with common questions about fees and a way to the support
 * chat. Whether the drawer is open is local state, changed by the button, by dismissing the drawer
 * and by its Close button. Starting a chat goes through the store and doesn't touch that state.
 */
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { PricingAnnouncementQuery } from '../../../graphql/generated/operations';
import { openChatWindow } from '../../Support/shared/chat';
import { FeesFAQList } from '../widgets/FeesFAQList';
import { useDrawerState } from '../widgets/useDrawerState';

/**
 * Taken from the announcement query, so the questions can be handed on to FeesFAQList without
 * conversion.
 */
type NeedHelpProps = { faqs: NonNullable<PricingAnnouncementQuery['pricingAnnouncement']>['faqs'] };

export const NeedHelp = ({ faqs }: NeedHelpProps) => {
  const dispatch = useDispatch();
  const { isOpen, open, close } = useDrawerState();
  // The press handler doesn't wait for the chat window; a failure to open it goes to logFailure.
  const onChatWithSupport = () => void logFailure(dispatch(openChatWindow()));
  return (
    <>
      <VelorText.Button color="accent.core" onPress={open} hitSlop={12}>
        Need Help?
      </VelorText.Button>
      <Drawer
        show={isOpen}
        onDismiss={close}
        title="Help with Fees"
        subtitle="Here are some topics clients typically ask us about fees."
      >
        <Spacer.V spacing={2} />
        <FeesFAQList condensed faqs={faqs} />
        <Spacer.V spacing={8} />
        <Buttons.Primary active text="Chat with Support" onPress={onChatWithSupport} />
        <Spacer.V spacing={2} />
        <Buttons.Text text="Close" paddingVertical={16} onPress={close} />
      </Drawer>
    </>
  );
};
