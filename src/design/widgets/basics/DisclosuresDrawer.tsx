import { useUserDisclosures } from '../../../core/user/selectors';
import { Spacer } from '../../foundations/layout/Spacer';
import { Drawer } from '../drawer/Drawer';

type DisclosuresDrawerProps = { show: boolean; onDismiss: () => void; label: string; override: string };

export const DisclosuresDrawer = ({ override, ...drawer }: DisclosuresDrawerProps) => {
  const own = useUserDisclosures();
  return (
    <Drawer {...drawer} closeButtonType="X">
      <Spacer.V spacing={2} />
      <Drawer.Text>{override || own}</Drawer.Text>
    </Drawer>
  );
};
