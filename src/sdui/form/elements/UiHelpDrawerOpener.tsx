import { useTrackEvent } from '../../../core/analytics/facade';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useJsonForm } from '../FormContext';
import type { FormElementOf } from '../types';
import { FormElementList, type RenderElement } from './FormElementList';
import { Separator } from './ListHeader';

type Props = { element: FormElementOf<'UiHelpDrawerComponent'>; renderElement: RenderElement };

export const UiHelpDrawerOpener = ({ element, renderElement }: Props) => {
  const { tipText, drawerHeaderTitle, drawerDismissBtnText, drawerElements } = element;
  const { stepCurrent } = useJsonForm();
  const { isOpen, toggle } = Drawer.useToggle();
  const track = useTrackEvent();
  const open = () => {
    toggle();
    if (stepCurrent?.stepId) void track(`${stepCurrent.stepId}BottomSheet-rendered`);
  };
  return (
    <>
      <Row.JustifyEnd>
        <VelorText.Button onPress={open}>{tipText}</VelorText.Button>
      </Row.JustifyEnd>
      <Drawer.Short
        show={isOpen}
        onDismiss={toggle}
        label={drawerHeaderTitle ?? undefined}
        footer={drawerDismissBtnText && <Buttons.Primary active text={drawerDismissBtnText} onPress={toggle} />}
      >
        <Row.SpaceBetween>
          <VelorText.Button role="heading" color="accent.core">
            {drawerHeaderTitle}
          </VelorText.Button>
          {!drawerDismissBtnText && (
            <VelorIcon.Close width={24} height={24} accessibilityLabel="Close" onPress={toggle} />
          )}
        </Row.SpaceBetween>
        <Separator />
        <FormElementList elements={drawerElements ?? []} renderElement={renderElement} />
      </Drawer.Short>
    </>
  );
};
