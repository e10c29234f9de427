import { useUserDisclosures } from '../../../core/user/selectors';
import { VelorUnderline, VelorText } from '../../foundations/text/Text';
import { Spacer } from '../../foundations/layout/Spacer';
import { Drawer } from '../drawer/Drawer';

type DisclosuresProps = {
  buttonText?: string;
  useLinkStyle?: boolean;
  /** Shown instead of the user's own. */
  overrideDisclosure?: string;
};

export const Disclosures = ({
  buttonText = 'Disclosures',
  useLinkStyle = false,
  overrideDisclosure = '',
}: DisclosuresProps) => {
  const { isOpen, toggle } = Drawer.useToggle();
  const ownDisclosures = useUserDisclosures();
  return (
    <>
      <VelorText.Caption onPress={toggle}>
        {useLinkStyle ? <VelorUnderline>{buttonText}</VelorUnderline> : buttonText}
      </VelorText.Caption>
      <Drawer show={isOpen} onDismiss={toggle} closeButtonType="X" label={buttonText}>
        <Spacer.V spacing={2} />
        <Drawer.Text>{overrideDisclosure || ownDisclosures}</Drawer.Text>
      </Drawer>
    </>
  );
};
