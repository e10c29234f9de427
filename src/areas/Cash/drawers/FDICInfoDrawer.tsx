import { APEX_SWEEP_PROGRAM_BANKS_URL, DEPOSIT_INSURER_URL, SECURITIES_INSURER_URL } from '../../../core/links';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { aboveDrawerFooter, DrawerFooter } from '../../../design/widgets/drawer/DrawerFooter';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';

type FDICInfoDrawerProps = DrawerControls & { title?: string | null; items?: string[] | null };

/** Explains how cash is insured, and by whom. */
export const FDICInfoDrawer = ({ title, items, ...drawer }: FDICInfoDrawerProps) => (
  <Drawer
    {...drawer}
    title={title ?? ''}
    label="Insurance of your cash"
    contentContainerStyleOverride={aboveDrawerFooter}
    footer={
      <DrawerFooter>
        <Buttons.Primary active text="Close" onPress={drawer.onDismiss} />
      </DrawerFooter>
    }
  >
    {items?.map((item, index) => (
      <Paragraph key={index}>{item}</Paragraph>
    ))}
    <Drawer.Text>
      {'Learn more about '}
      <VelorLink title="FDIC" href={DEPOSIT_INSURER_URL} />
      {' and '}
      <VelorLink title="SIPC" href={SECURITIES_INSURER_URL} />
      {' coverage, and view '}
      <VelorLink title="program banks" href={APEX_SWEEP_PROGRAM_BANKS_URL} />.
    </Drawer.Text>
  </Drawer>
);

const Paragraph = ({ children }: { children: string }) => (
  <>
    <Drawer.Text>{children}</Drawer.Text>
    <Spacer.V spacing={4} />
  </>
);
