import { DynamicIcons } from '../../../design/foundations/icons/DynamicIcons';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { useAskVelorDrawer } from '../shared/questions/useAskVelorDrawer';

export const PencilButton = () => {
  const { open, drawer } = useAskVelorDrawer('pencil');
  return (
    <>
      <Buttons.CircleIcon
        active
        backgroundColorSetting="activeButton.background"
        accessibilityLabel="Ask a question"
        onPress={open}
      >
        <DynamicIcons.Pencil color="white" />
      </Buttons.CircleIcon>
      {drawer}
    </>
  );
};

export const TextButton = () => {
  const { open, drawer } = useAskVelorDrawer('text');
  return (
    <>
      <Buttons.GDA emphasized text="Ask a Question" onPress={open} />
      {drawer}
    </>
  );
};
