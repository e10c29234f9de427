import { VelorUnderline, VelorText } from '../../foundations/text/Text';
import { lazyDrawer } from '../drawer/LazyDrawer';
import { useToggle } from '../drawer/useToggle';

const DisclosuresDrawer = lazyDrawer(() => import('./DisclosuresDrawer'), 'DisclosuresDrawer');

type DisclosuresProps = {
  buttonText?: string;
  useLinkStyle?: boolean;
  /** Replaces the user's disclosures. */
  overrideDisclosure?: string;
};

export const Disclosures = ({
  buttonText = 'Disclosures',
  useLinkStyle = false,
  overrideDisclosure = '',
}: DisclosuresProps) => {
  const { isOpen, toggle } = useToggle();
  return (
    <>
      <VelorText.Caption onPress={toggle}>
        {useLinkStyle ? <VelorUnderline>{buttonText}</VelorUnderline> : buttonText}
      </VelorText.Caption>
      <DisclosuresDrawer show={isOpen} onDismiss={toggle} label={buttonText} override={overrideDisclosure} />
    </>
  );
};
