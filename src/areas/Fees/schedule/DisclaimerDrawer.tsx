/*
 * Shows a modal drawer with a Markdown text, an optional addition in smaller type, and one or two
 * buttons. It keeps no state: the parent passes `show`, and both the modal and the primary button
 * report back through the same `onDismiss`. The second button hands its action to the shared
 * handler for such actions instead.
 */
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { DrawerModal } from '../../../design/widgets/drawer/DrawerModal';
import { Markdown } from '../../../sdui/markdown/Markdown';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';

export type DisclaimerContent = {
  title: string | null;
  disclaimer: string | null;
  closeButtonLabel: string | null;
  additionalInfo?: string | null;
  secondaryCta?: { label: string | null; action: UiAction | null } | null;
};

type DrawerControls = { show: boolean; onDismiss: () => void };

/**
 * Limited to what the buttons use, so that a drawer with other content can show them too.
 */
type ButtonsProps = Pick<DisclaimerContent, 'closeButtonLabel' | 'secondaryCta'> & Pick<DrawerControls, 'onDismiss'>;

/** Buttons of a drawer. The second one leaves it open, as its link may lead out of the app. */
export const DrawerButtons = ({ closeButtonLabel, secondaryCta, onDismiss }: ButtonsProps) => {
  const handle = useHandleUiAction();
  // `||` replaces an empty label as well as a null one, so the primary button always has a text.
  // The second label falls back to an empty text, and only when it is null or undefined.
  return (
    <>
      <Spacer.V spacing={8} />
      <Buttons.Primary active text={closeButtonLabel || 'Close'} onPress={onDismiss} />
      {secondaryCta && (
        <>
          <Spacer.V spacing={2} />
          <Buttons.Text
            text={secondaryCta.label ?? ''}
            paddingVertical={16}
            onPress={() => void handle(secondaryCta.action)}
          />
        </>
      )}
    </>
  );
};

/** Explains a figure. */
export const DisclaimerDrawer = ({
  show,
  onDismiss,
  title,
  disclaimer,
  additionalInfo,
  ...buttons
}: DisclaimerContent & DrawerControls) => (
  <DrawerModal show={show} onDismiss={onDismiss} title={title ?? ''}>
    <Spacer.V spacing={4} />
    <Markdown baseTextComponent={VelorText.BodyTwo}>{disclaimer}</Markdown>
    {Boolean(additionalInfo) && (
      <>
        <Spacer.V spacing={1} />
        <Markdown baseTextComponent={VelorText.Caption}>{additionalInfo}</Markdown>
      </>
    )}
    <DrawerButtons {...buttons} onDismiss={onDismiss} />
  </DrawerModal>
);
