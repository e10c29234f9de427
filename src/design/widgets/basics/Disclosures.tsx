import { useUserDisclosures } from '../../../core/user/selectors';
import { VelorUnderline, VelorText } from '../../foundations/text/Text';
import { Spacer } from '../../foundations/layout/Spacer';
import { DrawerText } from '../drawer/DrawerText';
import { LazyDrawer } from '../drawer/LazyDrawer';
import { useToggle } from '../drawer/useToggle';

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
  const { isOpen, toggle } = useToggle();
  const ownDisclosures = useUserDisclosures();
  return (
    <>
      <VelorText.Caption onPress={toggle}>
        {useLinkStyle ? <VelorUnderline>{buttonText}</VelorUnderline> : buttonText}
      </VelorText.Caption>
      <LazyDrawer show={isOpen} onDismiss={toggle} closeButtonType="X" label={buttonText}>
        <Spacer.V spacing={2} />
        <DrawerText>{overrideDisclosure || ownDisclosures}</DrawerText>
      </LazyDrawer>
    </>
  );
};
