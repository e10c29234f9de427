/*
 * Shows the title and text of a key fact as Markdown in a drawer, with an underlined disclosure
 * link below if it has a text. The parent owns the open state and passes it in as show; the drawer
 * only asks to be closed through onDismiss.
 */
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import type { UiStrategySectionDetailMoreInfoFieldsFragment } from '../../../graphql/generated/operations';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';

interface DetailDrawerProps {
  show: boolean;
  onDismiss: () => void;
  /** Name of the key fact. */
  name?: string | null;
  moreInfo: UiStrategySectionDetailMoreInfoFieldsFragment;
  /** Called when the disclosure link is pressed. */
  onDisclose: () => void;
}

/** Explains a key fact. */
export const DetailDrawer = ({ show, onDismiss, name, moreInfo, onDisclose }: DetailDrawerProps) => {
  const handle = useHandleUiAction();
  const { title, text, disclosureAction } = moreInfo;
  // The callback runs before the action and doesn't depend on it, so a press on a link that has a
  // text but no action is still reported to the parent.
  const disclose = () => {
    onDisclose();
    if (disclosureAction?.uiAction) void handle(disclosureAction.uiAction);
  };
  return (
    <Drawer show={show} onDismiss={onDismiss} label={name ?? undefined}>
      <Markdown isMobile baseTextComponent={VelorText.Heading2}>
        {title}
      </Markdown>
      <Spacer.V spacing={4} />
      <Markdown isMobile>{text}</Markdown>
      {disclosureAction?.text ? (
        <>
          <Spacer.V spacing={4} />
          <VelorText.BodyOne onPress={disclose}>
            <VelorUnderline>{disclosureAction.text}</VelorUnderline>
          </VelorText.BodyOne>
        </>
      ) : null}
    </Drawer>
  );
};
