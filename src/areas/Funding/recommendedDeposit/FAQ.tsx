import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';

type Text = string | null;

type AllocationQuestion = {
  header: Text;
  sheet: { title: Text; copy: Text; dismissLabel?: Text } | null;
};

const Question = ({ header, sheet }: AllocationQuestion) => {
  const { isOpen, toggle } = useToggle();
  return (
    <>
      <ListItem.Text title={header} onPress={toggle} />
      <Drawer.Short show={isOpen} onDismiss={toggle} label={sheet?.title ?? ''}>
        <VelorText.Heading2>{sheet?.title}</VelorText.Heading2>
        <Spacer.V spacing={3} />
        <VelorText.BodyOne color="text.secondary">{sheet?.copy}</VelorText.BodyOne>
        <Spacer.V spacing={6} />
        <VDLButton variant="secondary" text={sheet?.dismissLabel ?? ''} onPress={toggle} />
      </Drawer.Short>
    </>
  );
};

/** Questions that open their answers when pressed. */
export const FAQ = ({ list }: { list: AllocationQuestion[] }) => (
  <List useDivider={-1}>
    {list.map((question, index) => (
      <Question key={index} {...question} />
    ))}
  </List>
);
