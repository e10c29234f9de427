import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { settled } from '../../../core/store/settled';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { openChat } from '../../../design/ports';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { gotoGlobalModal } from '../../../navigation/globalModal';

// The chat lies over the whole app: the drawer has to be gone before.
const untilClosed = 500;

/** Leads to the support team or to a question for the investment team. */
export const AskVelorPill = ({ text = '' }: { text?: string }) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const { isOpen, toggle } = Drawer.useToggle();
  const open = () => {
    void trackEvent('ask-velor-anything-entry-button-pressed--tap', { variant: 'pill', text });
    toggle();
  };
  const contactSupport = () => {
    toggle();
    setTimeout(() => void settled(dispatch(openChat())), untilClosed);
  };
  const ask = () => {
    toggle();
    dispatch(gotoGlobalModal('AskVelorAnything'));
    void trackEvent('ask-velor-question-modal-opened');
  };
  return (
    <>
      <Buttons.Pill
        onPress={open}
        text={text}
        height={36}
        width={text ? 130 : undefined}
        bgColor="background"
        borderColor="divider"
        textColor="text.secondary"
        IconLeft={<VelorIcon.SupportChat width={24} height={24} colorSetting="text.secondary" />}
      />
      <Drawer show={isOpen} onDismiss={toggle} label="Talk To Our Team">
        <VelorText.Heading3>Talk To Our Team</VelorText.Heading3>
        <Spacer.V spacing={4} />
        <VelorText.SubtitleOne>Client Services</VelorText.SubtitleOne>
        <VelorText.BodyOne>Get support with your personal account.</VelorText.BodyOne>
        <Spacer.V spacing={4} />
        <VDLButton variant="primary" fixed text="Contact Support" onPress={contactSupport} />
        <Divider verticalSpacing={6} />
        <VelorText.SubtitleOne>Ask Velor Anything</VelorText.SubtitleOne>
        <VelorText.BodyOne>
          Ask our Investment Team a question on markets, stocks, alternatives, and more.
        </VelorText.BodyOne>
        <Spacer.V spacing={4} />
        <VDLButton variant="primary" fixed text="Ask Velor Anything" onPress={ask} />
        <Spacer.V spacing={2} />
        <VDLButton variant="tertiary" fixed text="Close" onPress={toggle} />
      </Drawer>
    </>
  );
};
